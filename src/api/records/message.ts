import { z } from 'zod';

export const messageSchema = z.object({
  /** A text while the message is on its way: the device gave it, not the server. */
  id: z.union([z.int(), z.string()]),
  /** HTML when the platform wrote it, else as typed. */
  message: z.string(),
  is_system: z.boolean(),
  author: z.object({ id: z.int().nullable(), avatar_key: z.string().nullable() }),
  receipts: z.array(
    z.object({
      receiver_id: z.int(),
      is_read: z.boolean(),
      /** "inbox" for the receiver's copy. */
      mailbox_type: z.string(),
    }),
  ),
  created_at: z.string(),
  updated_at: z.string(),
});

export type Message = z.infer<typeof messageSchema>;
