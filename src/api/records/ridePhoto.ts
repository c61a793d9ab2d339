import { z } from 'zod';

export const ridePhotoSchema = z.object({
  id: z.int(),
  /** Key of the picture at the image service. */
  url_key: z.string(),
});

export type RidePhoto = z.infer<typeof ridePhotoSchema>;
