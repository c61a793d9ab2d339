import { z } from 'zod';

/** An encoded polyline of precision 5. */
export const shortestPathSchema = z.object({ geometry: z.string() });

export type ShortestPath = z.infer<typeof shortestPathSchema>;
