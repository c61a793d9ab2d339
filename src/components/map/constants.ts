import type { Position } from '@/platform/map/types';

/** The pictures that a map's layers can name. "Up" and "down" tell where the pin's tip points. */
export const MapImage = {
  RidePin: 'ride-pin',
  SeenRidePin: 'seen-ride-pin',
  PickupPinUp: 'pickup-pin-up',
  DeliveryPinUp: 'delivery-pin-up',
  PickupPinDown: 'pickup-pin-down',
  DeliveryPinDown: 'delivery-pin-down',
  RidePinCluster: 'ride-pin-cluster',
} as const;
export type MapImage = (typeof MapImage)[keyof typeof MapImage];

export const DEFAULT_IMAGES = Object.values(MapImage);

/** One font stack; the hosted style serves both. */
export const MapFontsFamily = {
  OpenSansSemiBold: 'Open Sans SemiBold',
  ArialUnicodeMSRegular: 'Arial Unicode MS Regular',
} as const;

export const DEFAULT_CENTER_COORDINATES: Position = [2.2137, 49.2276];
export const DEFAULT_ZOOM_LEVEL = 4;

/** Milliseconds that the camera takes for its moves. */
export const ANIMATION_DURATION = 1000;

/** What a line's source holds while there is none to draw. */
export const DEFAULT_LINE_FEATURE: GeoJSON.Feature<GeoJSON.LineString> = {
  type: 'Feature',
  geometry: {
    type: 'LineString',
    coordinates: [
      [0, 0],
      [0, 0],
    ],
  },
  properties: {},
};
