export const DELIVERY_CATEGORIES = ['handling'] as const;
export type DeliveryCategory = (typeof DELIVERY_CATEGORIES)[number];

export const HANDLING_DELIVERY_OPTIONS = [0, 1, 2] as const;
export type HandlingDeliveryOption = (typeof HANDLING_DELIVERY_OPTIONS)[number];

/** The server's id of each delivery option. */
export const DELIVERY_OPTION_TO_DELIVERY_OPTION_ID = {
  handling: { 0: 1, 1: 2, 2: 3 },
} as const satisfies Record<DeliveryCategory, Record<HandlingDeliveryOption, number>>;
