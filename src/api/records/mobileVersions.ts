import { z } from 'zod';

/** The oldest app version that each operating system may still run. */
export const mobileVersionsSchema = z.object({ android: z.string(), ios: z.string() });

export type MobileVersions = z.infer<typeof mobileVersionsSchema>;
