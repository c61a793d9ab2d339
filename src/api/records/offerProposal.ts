import { z } from 'zod';
import { OFFER_PROPOSAL_STATES } from '../enumerations/offers';
import { messageSchema } from './message';

/** A price proposed within an offer's conversation, in cents. */
export const offerProposalSchema = z.object({
  id: z.int(),
  offer_id: z.int(),
  /** The id of the user who proposed the price. */
  owner_id: z.int(),
  state: z.enum(OFFER_PROPOSAL_STATES),
  price: z.int(),
  rider_price: z.int(),
  created_at: z.string(),
  /** The receipts of these messages say whether the proposal was read. */
  messages: z.array(messageSchema),
});

export type OfferProposal = z.infer<typeof offerProposalSchema>;
