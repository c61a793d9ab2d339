import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import { z } from 'zod';

/** The schema for places in forms. Fields that places created by the app lack are optional. */
export const GEOCODED_FEATURE_SCHEMA = z.object({
  id: z.string(),
  type: z.literal('Feature'),
  place_type: z.array(z.string()),
  relevance: z.number(),
  properties: z.object({ mapbox_id: z.string(), wikidata: z.string().optional() }),
  address: z.string().min(1).optional(),
  text: z.string().min(1),
  place_name: z.string().min(1),
  bbox: z.array(z.number()).length(4).optional(),
  center: z.array(z.number()).length(2),
  geometry: z.object({ type: z.literal('Point'), coordinates: z.array(z.number()) }),
  context: z.array(z.any()).optional(),
  isCurrentLocation: z.boolean().optional(),
}) as z.ZodType<unknown> as z.ZodType<GeocodedFeature, GeocodedFeature>;
