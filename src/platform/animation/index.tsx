import LottieView, { type AnimationObject } from 'lottie-react-native';
import { StyleSheet } from 'react-native';
import type { VectorAnimationProps } from './types';

/** Fills its parent, as large as the drawing can be shown whole. */
export function VectorAnimation({ source, duration, onReady }: VectorAnimationProps) {
  return (
    <LottieView
      source={source as AnimationObject}
      autoPlay
      loop={false}
      duration={duration}
      resizeMode="contain"
      style={StyleSheet.absoluteFill}
      onLayout={onReady}
    />
  );
}
