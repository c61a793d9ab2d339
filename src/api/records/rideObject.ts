import { z } from 'zod';
import { FORMATS, WEIGHTS } from '../enumerations/objects';
import type { UploadFilePart } from '../transport/jsonToFormData';

export const ridePhotoSchema = z.object({
  id: z.int(),
  /** The photo's key at the image service. */
  url_key: z.string(),
});

export type RidePhoto = z.infer<typeof ridePhotoSchema>;

/** An object to carry. Its size and weight are either exact or given as classes. */
export const rideObjectAttributesSchema = z.object({
  id: z.int(),
  qty: z.int(),
  title: z.string(),
  format: z.enum(FORMATS).nullable(),
  /** Centimetres. */
  length: z.number().nullable(),
  width: z.number().nullable(),
  height: z.number().nullable(),
  weight: z.enum(WEIGHTS).nullable(),
  /** Kilograms. */
  exact_weight: z.number().nullable(),
  photos: z.array(ridePhotoSchema),
});

export type RideObjectAttributes = z.infer<typeof rideObjectAttributesSchema>;

/** A photo in a request: a new one is sent as a file, an existing one by its id. */
export type NewPhoto = UploadFilePart | Pick<RidePhoto, 'id'>;

export type NewRideObject = Partial<Omit<RideObjectAttributes, 'photos'>> & {
  photos?: NewPhoto[];
  /** Removes the object from the ride. */
  _destroy?: boolean;
};

/** A title that other users gave their objects, with the usual size in centimetres. */
export const rideObjectSuggestionSchema = z.object({
  title: z.string(),
  format: z.enum(FORMATS).nullish(),
  weight: z.enum(WEIGHTS).nullish(),
  length: z.number().nullish(),
  width: z.number().nullish(),
  height: z.number().nullish(),
});

export type RideObjectSuggestion = z.infer<typeof rideObjectSuggestionSchema>;
