import { z } from 'zod';

export const resetPasswordFormSchema = z.object({ email: z.string().min(1).pipe(z.email()) });
