export const RIDE_STATES = [
  'creating',
  'published',
  'in_progress',
  'expired',
  'completed',
  'removed',
  'moderated',
  'api_pending',
  'standby',
  'waiting_for_payment',
] as const;
export type RideState = (typeof RIDE_STATES)[number];

export const DELIVERY_STATES = ['waiting_for_pick_up', 'to_pick_up', 'picked_up', 'to_deliver'] as const;
export type DeliveryState = (typeof DELIVERY_STATES)[number];

export const RIDE_ENVIRONMENTS = ['objects', 'relocation', 'vehicule', 'grocery'] as const;
export type RideEnvironment = (typeof RIDE_ENVIRONMENTS)[number];

export const RIDE_OWNER_STATUSES = ['sender', 'recipient'] as const;
export type RideOwnerStatus = (typeof RIDE_OWNER_STATUSES)[number];

export const RELOCATION_PRICE_FORMULAS = ['economic', 'standard', 'all_included'] as const;
export type RelocationPriceFormula = (typeof RELOCATION_PRICE_FORMULAS)[number];

export const HISTORIC_EVENT_NAMES = [
  'published',
  'republished',
  'in_progress',
  'completed',
  'removed',
  'picked_up',
] as const;
export type HistoricEventName = (typeof HISTORIC_EVENT_NAMES)[number];

export const GROCERY_KINDS = ['shopping_and_delivery', 'delivery_only', 'solidarity_delivery'] as const;

export const TRACKING_METADATA_TYPES = ['sender', 'seller'] as const;

export const REPORT_REASONS = [
  'ride_object_unauthorized',
  'privacy_data',
  'ride_has_error',
  'other',
] as const;
export type ReportReason = (typeof REPORT_REASONS)[number];
