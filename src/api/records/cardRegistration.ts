import { z } from 'zod';

/** The payment provider's own record, for its card registration. */
export const cardRegistrationSchema = z.object({
  Id: z.string(),
  AccessKey: z.string(),
  PreregistrationData: z.string(),
  CardRegistrationURL: z.string(),
});

export type CardRegistration = z.infer<typeof cardRegistrationSchema>;
