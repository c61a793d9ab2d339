import { emailSchema } from '@/forms/schemas/rules';
import { z } from 'zod';

export const signInFormSchema = z.object({
  email: emailSchema,
  password: z.string().min(1),
});
