import { z } from 'zod';
import { MAPBOX_TYPES } from '../enumerations/geocoding';

/** A place as the geocoding service returns it. Positions are longitude, then latitude. */
export const geocodedFeatureSchema = z.object({
  /** Begins with the kind of place, as in "place.12345". */
  id: z.string(),
  type: z.literal('Feature'),
  place_type: z.array(z.enum(MAPBOX_TYPES)),
  /** How well the place matches the search, from 0 to 1. */
  relevance: z.number(),
  properties: z.object({
    mapbox_id: z.string().optional(),
    wikidata: z.string().optional(),
    /** The code of a country, such as "fr". Missing for other places. */
    short_code: z.string().optional(),
    /** House number and street of a point of interest. Missing for other places. */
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
  /** The larger places that contain this one. Each `id` begins with the kind of place. */
  context: z
    .array(z.object({ id: z.string(), text: z.string(), short_code: z.string().optional() }))
    .optional(),
  /** Set by the app if the place is the device's position. */
  isCurrentLocation: z.boolean().optional(),
  /** Set by the app if the place was made from a saved address. */
  deliveryPointId: z.int().optional(),
});

export type GeocodedFeature = z.infer<typeof geocodedFeatureSchema>;

export const geocodedFeaturesSchema = z.object({
  type: z.literal('FeatureCollection'),
  features: z.array(geocodedFeatureSchema),
});

export type GeocodedFeatures = z.infer<typeof geocodedFeaturesSchema>;
