import type { PickedImage } from '../picked-images/types';

/**
 * Copies of picked photos that survive restarts and a purge of the device's caches. Whoever wants them back remembers
 * what `keep` has returned, and finds it by its `fileName`.
 */
export interface KeptPhotos {
  /** Small enough to travel, large enough to show. */
  keep: (photo: PickedImage) => Promise<PickedImage>;
  /** The photo as this run of the app can read it, or nothing when it has gone. */
  find: (photo: PickedImage) => Promise<PickedImage | undefined>;
  dropOthers: (photos: PickedImage[]) => Promise<void>;
}
