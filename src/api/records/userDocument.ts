import { z } from 'zod';
import { DOCUMENT_STATES, MANGOPAY_TYPES } from '../enumerations/documents';

export const userDocumentSchema = z.object({
  /** Grows: a higher id is a newer document. */
  id: z.int(),
  mangopay_type: z.enum(MANGOPAY_TYPES),
  state: z.enum(DOCUMENT_STATES),
  /** A denied reason in either case, sometimes behind "document_". */
  deny_reason: z.string().nullable(),
  deny_reason_content: z.string().nullable(),
});

export type UserDocument = z.infer<typeof userDocumentSchema>;
