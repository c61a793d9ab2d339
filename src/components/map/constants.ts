import type { Position } from '@/platform/map/types';

/** The images that a map's layers can use. "Up" and "Down" are the directions of the pin's tip. */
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

/** The fonts of map labels, which the hosted style provides together. */
export const MapFontsFamily = {
  OpenSansSemiBold: 'Open Sans SemiBold',
  ArialUnicodeMSRegular: 'Arial Unicode MS Regular',
} as const;

export const DEFAULT_CENTER_COORDINATES: Position = [2.2137, 49.2276];
export const DEFAULT_ZOOM_LEVEL = 4;

/** Duration of the camera's movements, in milliseconds. */
export const ANIMATION_DURATION = 1000;

/** An empty line, for a source that has nothing to show. */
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
