import type { Bounds, Position, ShapeLayerProps } from '@/platform/map/types';
import { createContext, type Dispatch, type SetStateAction, useContext, useEffect, useState } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import { PressableHighlight } from '../buttons/PressableHighlight';
import { Box } from '../primitives/Box';
import { getPointInView } from './getPointInView';
import { MapboxGL } from './MapboxGL';

/** What keys and screen readers find where a pin is drawn. */
interface Pin {
  name: string;
  position: Position;
  /** Points from the place down to the middle of the picture. */
  shift?: number;
  /** Of the picture, where it is wider than a finger. */
  width?: number;
  onPress?: () => void;
}

export type PinsBySource = Record<string, Pin[]>;

export const SetPinsContext = createContext<Dispatch<SetStateAction<PinsBySource>> | null>(null);

interface MapPinsProps extends ShapeLayerProps {
  shape: GeoJSON.FeatureCollection<GeoJSON.Point>;
  describePin: (feature: GeoJSON.Feature<GeoJSON.Point>) => Pick<Pin, 'name' | 'shift' | 'width'>;
}

/** Pictures at places on the map, each with a name. With `onPress` they are buttons. */
export function MapPins({ describePin, ...props }: MapPinsProps) {
  const { sourceId, shape, onPress } = props;
  const setPins = useContext(SetPinsContext);
  if (!setPins) throw new Error('MapPins is not inside a Map');

  useEffect(() => {
    const pins = shape.features.map((feature) => ({
      ...describePin(feature),
      position: feature.geometry.coordinates as Position,
      onPress: onPress && (() => onPress(feature)),
    }));
    setPins((all) => ({ ...all, [sourceId]: pins }));
    return () => setPins((all) => ({ ...all, [sourceId]: [] }));
  }, [describePin, onPress, setPins, shape, sourceId]);

  return <MapboxGL.ShapeLayer {...props} />;
}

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
