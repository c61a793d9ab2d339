import type { OfferState } from '@/api/enumerations/offers';

/** Whether an offer in this state can no longer be booked. */
export const ENDS_BOOKING: Record<OfferState, boolean> = {
  without_price: false,
  created: false,
  waiting_for_payment: false,
  // An accepted offer is booked: the wizard stays open to show the booking.
  accepted: false,
  pending_cancelled: true,
  completed: true,
  cancelled: true,
  rejected: true,
};
