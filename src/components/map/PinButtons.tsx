import type { Bounds } from '@/platform/map/types';
import { useState } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import { PressableHighlight } from '../buttons/PressableHighlight';
import { Box } from '../primitives/Box';
import { getPointInView } from './getPointInView';
import type { Pin } from './MapPins';

const SIZE = 44;

interface PinButtonsProps {
  pins: Pin[];
  bounds: Bounds;
}

/** Maps are one picture. This lays a name over every pin in view, for those who use keys or a screen reader. */
export function PinButtons({ pins, bounds }: PinButtonsProps) {
  const [size, setSize] = useState<LayoutRectangle | null>(null);
  return (
    <View
      style={StyleSheet.absoluteFill}
      pointerEvents="none"
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
    >
      {size &&
        pins.map(({ name, position, shift = 0, width = SIZE, onPress }, index) => {
          const { x, y } = getPointInView(position, bounds, size);
          const isInView = x >= 0 && x <= size.width && y >= 0 && y <= size.height;
          if (!isInView) return null;
          const place = { left: x - width / 2, top: y + shift - SIZE / 2 };
          const look = { 'aria-label': name, position: 'absolute', width, height: SIZE } as const;
          return onPress ? (
            <PressableHighlight key={index} {...look} borderRadius="l" style={place} onPress={onPress} />
          ) : (
            <Box key={index} role="img" accessible {...look} style={place} />
          );
        })}
    </View>
  );
}
