import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ImagePreset } from '../images/ImagePreset';
import { ProgressiveImage } from '../images/ProgressiveImage';
import { AnimatedBox } from '../primitives/AnimatedBox';
import { useWindowDimensions } from '../theme/useWindowDimensions';
import { getPinchTransform, RESTING_TRANSFORM } from './getPinchTransform';

export interface SlideShowPicture {
  /** The image's key in the image service. */
  key: string;
}

interface SlideShowImageProps {
  image: SlideShowPicture;
  setIsPinching: (isPinching: boolean) => void;
}

/** An image with pinch to zoom, which returns to its normal size when the fingers leave the screen. */
export function SlideShowImage({ image, setIsPinching }: SlideShowImageProps) {
  const { width } = useWindowDimensions();
  const [center, setCenter] = useState<{ x: number; y: number }>();
  const focalPoint = useSharedValue<{ x: number; y: number } | null>(null);
  const transform = useSharedValue(RESTING_TRANSFORM);

  const handleLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setCenter({ x: layout.width / 2, y: layout.height / 2 });

  const pinch = Gesture.Pinch()
    .enabled(center !== undefined)
    // Stop the scrolling of the pages as soon as a second finger touches. At the start of the pinch it would be too
    // late: Android gives the touch to the first view that moves.
    .onTouchesDown(({ numberOfTouches }) => {
      if (numberOfTouches > 1) scheduleOnRN(setIsPinching, true);
    })
    .onStart(({ focalX, focalY }) => focalPoint.set({ x: focalX, y: focalY }))
    .onUpdate(({ scale, focalX, focalY }) => {
      const point = focalPoint.get() ?? { x: focalX, y: focalY };
      focalPoint.set(point);
      if (center) transform.set(getPinchTransform({ scale, center, focalPoint: point }));
    })
    .onFinalize(() => {
      focalPoint.set(null);
      transform.set(withTiming(RESTING_TRANSFORM));
      scheduleOnRN(setIsPinching, false);
    });

  const style = useAnimatedStyle(() => {
    const { scale, x, y } = transform.get();
    return { transform: [{ translateX: x }, { translateY: y }, { scale }] };
  });

  return (
    // Leave horizontal swipes to the browser, which turns the pages.
    <GestureDetector gesture={pinch} touchAction="pan-x">
      <AnimatedBox width={width} height="100%" style={style} onLayout={handleLayout}>
        <ProgressiveImage
          urlKey={image.key}
          preset={ImagePreset.Full}
          imageProps={{ contentFit: 'contain' }}
        />
      </AnimatedBox>
    </GestureDetector>
  );
}
