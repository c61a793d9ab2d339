import { emailSchema } from '@/forms/schemas/rules';
import { z } from 'zod';

export const resetPasswordFormSchema = z.object({ email: emailSchema });
