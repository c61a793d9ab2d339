import LottieView, { type AnimationObject } from 'lottie-react-native';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';

export interface VectorAnimationProps {
  /** A Lottie document. */
  source: object;
  /** How long it plays, in milliseconds; it plays once. */
  duration: number;
  /** Called once, when the first frame is there or can never be. */
  onReady: () => void;
}

/** Fills its parent, as large as the drawing can be shown whole. */
export function VectorAnimation({ source, duration, onReady }: VectorAnimationProps) {
  const isReady = useRef(false);
  const handleLayout = () => {
    // A window that changes its size, as on a phone that unfolds, lays it out again.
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
