export const OFFER_STATES = [
  'accepted',
  'cancelled',
  'completed',
  'created',
  'pending_cancelled',
  'rejected',
  'without_price',
  'waiting_for_payment',
] as const;
export type OfferState = (typeof OFFER_STATES)[number];

export const OFFER_PROPOSAL_STATES = ['created', 'rejected', 'accepted', 'cancelled'] as const;
export type OfferProposalState = (typeof OFFER_PROPOSAL_STATES)[number];

export const SLOTS = ['morning', 'afternoon', 'evening', 'all_day'] as const;
export type Slot = (typeof SLOTS)[number];
