import type { OfferState } from '@/api/enumerations/offers';

/**
 * Whether an offer is still discussed, its carrier is engaged, or it was withdrawn or refused. In all states but
 * `without_price` its price is shown.
 */
export const OFFER_PHASES: Record<OfferState, 'discussed' | 'engaged' | 'over'> = {
  created: 'discussed',
  without_price: 'discussed',
  waiting_for_payment: 'engaged',
  accepted: 'engaged',
  pending_cancelled: 'engaged',
  completed: 'engaged',
  rejected: 'over',
  cancelled: 'over',
};
