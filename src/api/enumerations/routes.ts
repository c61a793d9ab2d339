export const ROUTE_STATES = ['active', 'on_hold', 'expired', 'deleted'] as const;
export type RouteState = (typeof ROUTE_STATES)[number];

export const ROUTE_KINDS = ['recurring', 'ponctual'] as const;
export type RouteKind = (typeof ROUTE_KINDS)[number];

export const VEHICLES = ['bus', 'train', 'moto', 'small_trunk', 'big_trunk', 'break', 'utility'] as const;
export type Vehicle = (typeof VEHICLES)[number];

export const PRO_VEHICLES = [
  'truck_3',
  'truck_5',
  'truck_8',
  'truck_10',
  'truck_12',
  'truck_14',
  'truck_20',
  'truck_30',
  'truck_40',
] as const;
export type ProVehicle = (typeof PRO_VEHICLES)[number];

export const RIDES_SEARCH_VEHICLES = [
  'bus',
  'train',
  'bikeScooterMotorcycle',
  'carSmallTrunk',
  'carBigTrunk',
  'break',
  'utility',
] as const;
export type RidesSearchVehicle = (typeof RIDES_SEARCH_VEHICLES)[number];
