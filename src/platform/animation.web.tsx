import type { AnimationItem } from 'lottie-web';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { VectorAnimationProps } from './animation';

const loadPlayer = () => import('lottie-web/build/player/lottie_light');

/** Fills its parent, as large as the drawing can be shown whole. The player is large and loads when it is needed. */
export function VectorAnimation({ source, duration, onReady }: VectorAnimationProps) {
  const container = useRef<View>(null);

  const play = useEffectEvent((lottie: typeof import('lottie-web').default): AnimationItem => {
    const animation = lottie.loadAnimation({
      // In a browser a view is the element itself.
      container: container.current as unknown as Element,
      // The player writes into the document that it is given.
      animationData: structuredClone(source),
      renderer: 'svg',
      loop: false,
    });
    animation.setSpeed((animation.getDuration() * 1000) / duration);
    return animation;
  });
  const tellReady = useEffectEvent(onReady);

  useEffect(() => {
    let animation: AnimationItem | undefined;
    let isGone = false;
    loadPlayer()
      .then(({ default: lottie }) => {
        if (!isGone) animation = play(lottie);
      })
      // Without its player the picture is missing, nothing else.
      .catch(() => undefined)
      .then(() => !isGone && tellReady());
    return () => {
      isGone = true;
      animation?.destroy();
    };
  }, []);

  return <View ref={container} style={StyleSheet.absoluteFill} />;
}
