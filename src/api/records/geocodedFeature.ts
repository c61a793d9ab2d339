import { z } from 'zod';
import { MAPBOX_TYPES } from '../enumerations/geocoding';

/** A place as the geocoding service names it; positions are longitude, then latitude. */
export const geocodedFeatureSchema = z.object({
  /** Begins with its kind, "place.12345". */
  id: z.string(),
  type: z.literal('Feature'),
  place_type: z.array(z.enum(MAPBOX_TYPES)),
  /** From 0 to 1. */
  relevance: z.number(),
  properties: z.object({
    mapbox_id: z.string().optional(),
    wikidata: z.string().optional(),
    /** Of countries: "fr". */
    short_code: z.string().optional(),
    /** Of points of interest: house number and street. */
    address: z.string().optional(),
  }),
  /** House number. */
  address: z.string().optional(),
  text: z.string(),
  place_name: z.string(),
  /** West, south, east, north. */
  bbox: z.tuple([z.number(), z.number(), z.number(), z.number()]).optional(),
  center: z.tuple([z.number(), z.number()]),
  geometry: z.object({ type: z.literal('Point'), coordinates: z.tuple([z.number(), z.number()]) }),
  /** The places around it, each `id` beginning with its kind. */
  context: z
    .array(z.object({ id: z.string(), text: z.string(), short_code: z.string().optional() }))
    .optional(),
  /** Set by the app on the device's own position. */
  isCurrentLocation: z.boolean().optional(),
  /** Set by the app on a place made from a saved address. */
  deliveryPointId: z.int().optional(),
});

export type GeocodedFeature = z.infer<typeof geocodedFeatureSchema>;

export const geocodedFeaturesSchema = z.object({
  type: z.literal('FeatureCollection'),
  features: z.array(geocodedFeatureSchema),
});

export type GeocodedFeatures = z.infer<typeof geocodedFeaturesSchema>;
