import { z } from 'zod';

export const resetPasswordFormSchema = z.object({ email: z.string().trim().min(1).pipe(z.email()) });
