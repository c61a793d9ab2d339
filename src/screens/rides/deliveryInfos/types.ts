import type { HandlingDeliveryOption } from '@/api/enumerations/deliveryOptions';
import type { Slot } from '@/api/enumerations/offers';

export const PickupDeliveryKinds = { Pickup: 'pickup', Delivery: 'delivery' } as const;
export type PickupDeliveryKind = (typeof PickupDeliveryKinds)[keyof typeof PickupDeliveryKinds];

/** The prefix of a ride's fields for the pick-up and the delivery. */
export type RideEnd = 'from' | 'to';

export interface PickupDeliverySmallInfos {
  needHelp?: boolean;
  /** 0 is the ground floor. */
  floor?: number | null;
  hasElevator?: boolean;
  hasFurnitureLift?: boolean;
  flexible?: boolean;
  manHandling?: HandlingDeliveryOption;
}

export interface PickupDeliveryContactInfos {
  name: string;
  phoneNumber?: string | null;
  /** Whether to show buttons to call and to write. */
  showActions?: boolean;
}

export interface PickupDeliverySectionData {
  date?: string;
  slot?: Slot | null;
  /** The hours of the appointment, `startTime` to `endTime`, when there is no `slot`. */
  startTime?: string | null;
  endTime?: string | null;
  addressTitle?: string;
  addressSubTitle?: string | null;
  allowAddressCopy?: boolean;
  smallInfos?: PickupDeliverySmallInfos;
  contactInfos?: PickupDeliveryContactInfos;
  /** Remarks to show below the contact. */
  additionalInfos?: string | null;
}

export type PickupDeliveryInfosData = Record<PickupDeliveryKind, PickupDeliverySectionData>;
