import { getPointInView } from '@/platform/map/projection';
import type { Bounds, Position, ShapeLayerProps } from '@/platform/map/types';
import { useTransparentLayer } from '@/platform/screen-reader';
import { createContext, type Dispatch, type SetStateAction, useContext, useEffect, useState } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import { PressableHighlight } from '../buttons/PressableHighlight';
import { Box } from '../primitives/Box';
import { MapboxGL } from './MapboxGL';

/** A pin for the keyboard and screen readers, which cannot find the pin's image on the map. */
interface Pin {
  name: string;
  position: Position;
  /** Distance from the pin's coordinate down to the centre of its image, in points. */
  shift?: number;
  /** Width of the image, if it is wider than a touch target. */
  width?: number;
  onPress?: () => void;
}

export type PinsBySource = Record<string, Pin[]>;

export const SetPinsContext = createContext<Dispatch<SetStateAction<PinsBySource>> | null>(null);

interface MapPinsProps extends ShapeLayerProps {
  shape: GeoJSON.FeatureCollection<GeoJSON.Point>;
  describePin: (feature: GeoJSON.Feature<GeoJSON.Point>) => Pick<Pin, 'name' | 'shift' | 'width'>;
}

/** Images at coordinates on the map, each with an accessible name. With `onPress` they are buttons. */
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

/**
 * Lays a transparent button or label over each visible pin, because a map is a single image for the keyboard and screen
 * readers.
 */
export function PinButtons({ pins, bounds }: PinButtonsProps) {
  const [size, setSize] = useState<LayoutRectangle | null>(null);
  const pointerEvents = useTransparentLayer();
  if (!pointerEvents) return null;
  return (
    <View
      style={StyleSheet.absoluteFill}
      pointerEvents={pointerEvents}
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
