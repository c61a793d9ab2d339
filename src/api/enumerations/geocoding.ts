export const MAPBOX_TYPES = [
  'country',
  'region',
  'postcode',
  'district',
  'place',
  'locality',
  'neighborhood',
  'address',
  'poi',
] as const;
export type MapboxType = (typeof MAPBOX_TYPES)[number];
