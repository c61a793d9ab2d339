import type { Position, ShapeLayerProps } from '@/platform/map/types';
import { createContext, type Dispatch, type SetStateAction, useContext, useEffect } from 'react';
import { MapboxGL } from './MapboxGL';

/** What keys and screen readers find where a pin is drawn. */
export interface Pin {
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
