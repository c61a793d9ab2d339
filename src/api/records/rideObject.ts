import { z } from 'zod';
import { FORMATS, WEIGHTS } from '../enumerations/objects';
import type { UploadFilePart } from '../transport/jsonToFormData';
import { type RidePhoto, ridePhotoSchema } from './ridePhoto';

/** One of the things to carry: either its exact size and weight are known, or their classes. */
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

/** New photos travel as files, kept ones by their id. */
export type NewPhoto = UploadFilePart | Pick<RidePhoto, 'id'>;

export type NewRideObject = Partial<Omit<RideObjectAttributes, 'photos'>> & {
  photos?: NewPhoto[];
  /** Takes the object off the ride. */
  _destroy?: boolean;
};
