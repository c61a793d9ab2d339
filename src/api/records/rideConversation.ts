import { z } from 'zod';
import { OFFER_STATES } from '../enumerations/offers';
import { messageSchema } from './message';
import { rideSchema } from './ride';
import { userSummarySchema } from './userSummary';

/** The conversation between a ride's owner and one carrier. */
export const rideConversationSchema = z.object({
  id: z.int(),
  offer_id: z.int(),
  ride: rideSchema.nullish(),
  /** Both participants. */
  receivers: z.array(userSummarySchema).nullish(),
  messages: z.array(messageSchema).nullish(),
  actions_needed_or_unread_messages_count: z.int(),
  offer_state: z.enum(OFFER_STATES),
  /** Cents. */
  offer_price: z.int(),
  last_activity_at: z.string(),
  created_at: z.string(),
});

export type RideConversation = z.infer<typeof rideConversationSchema>;
