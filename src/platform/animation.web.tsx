import type { AnimationItem } from 'lottie-web';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { VectorAnimationProps } from './animation';

/** The player is large, so it is loaded on demand. */
const loadPlayer = () => import('lottie-web/build/player/lottie_light');

export function VectorAnimation({ source, duration, onReady }: VectorAnimationProps) {
  const container = useRef<View>(null);

  const play = useEffectEvent((lottie: typeof import('lottie-web').default): AnimationItem => {
    const animation = lottie.loadAnimation({
      // In browsers, the ref of a `View` is its DOM element.
      container: container.current as unknown as Element,
      // Pass a copy, because the player mutates its animation data.
      animationData: structuredClone(source),
      renderer: 'svg',
      loop: false,
    });
    animation.setSpeed((animation.getDuration() * 1000) / duration);
    return animation;
  });
  const handleReady = useEffectEvent(onReady);

  useEffect(() => {
    let animation: AnimationItem | undefined;
    let isGone = false;
    loadPlayer()
      .then(({ default: lottie }) => {
        if (!isGone) animation = play(lottie);
      })
      // If the player fails to load, the app starts without the animation.
      .catch(() => undefined)
      .then(() => !isGone && handleReady());
    return () => {
      isGone = true;
      animation?.destroy();
    };
  }, []);

  return <View ref={container} style={StyleSheet.absoluteFill} />;
}
