import { z } from 'zod';

/** The lowest store version that each system may still run. */
export const mobileVersionsSchema = z.object({ android: z.string(), ios: z.string() });

export type MobileVersions = z.infer<typeof mobileVersionsSchema>;
