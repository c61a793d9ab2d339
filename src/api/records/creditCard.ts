import { z } from 'zod';

export const creditCardSchema = z.object({
  id: z.int(),
  /** "created" until the card has been charged once. */
  state: z.string().optional(),
  hidden_card_number: z.string(),
  expiration_date: z.string(),
  /** The card's id at the payment provider. */
  mangopay_card_id: z.string(),
});

export type CreditCard = z.infer<typeof creditCardSchema>;
