import { z } from 'zod';

export const messageSchema = z.object({
  /** The message's id: a number from the server, or a text from the app while the message is being sent. */
  id: z.union([z.int(), z.string()]),
  /** HTML in system messages, plain text in those that users write. */
  message: z.string(),
  is_system: z.boolean(),
  author: z.object({ id: z.int().nullable(), avatar_key: z.string().nullable() }),
  receipts: z.array(
    z.object({
      receiver_id: z.int(),
      is_read: z.boolean(),
      /** The mailbox of the receipt, "inbox" for the receiver's copy of the message. */
      mailbox_type: z.string(),
    }),
  ),
  created_at: z.string(),
  updated_at: z.string(),
});

export type Message = z.infer<typeof messageSchema>;
