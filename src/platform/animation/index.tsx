import LottieView, { type AnimationObject } from 'lottie-react-native';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { VectorAnimationProps } from './types';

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
