import LottieView, { type AnimationObject } from 'lottie-react-native';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';

export interface VectorAnimationProps {
  /** A Lottie document. */
  source: object;
  /** How long the animation takes, in milliseconds. It plays once. */
  duration: number;
  /** Called once, when the first frame has rendered or the player has failed to load. */
  onReady: () => void;
}

/** Plays a Lottie animation that fills its parent and is scaled to fit. */
export function VectorAnimation({ source, duration, onReady }: VectorAnimationProps) {
  const isReady = useRef(false);
  const handleLayout = () => {
    // Report only the first layout: `onLayout` fires again when the window is resized, for example when a foldable
    // phone opens.
    if (!isReady.current) onReady();
    isReady.current = true;
  };

  return (
    <LottieView
      source={source as AnimationObject}
      autoPlay
      loop={false}
      duration={duration}
      resizeMode="contain"
      style={StyleSheet.absoluteFill}
      onLayout={handleLayout}
    />
  );
}
