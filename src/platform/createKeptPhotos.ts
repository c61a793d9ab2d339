import type { PickedImage } from './picked-images';
import { createRandomId } from './random-id';

/** Small copies of picked photos, kept for drafts across restarts and when the system clears the cache folder. */
interface KeptPhotos {
  /** Starts a copy in the background and returns the photo with the `fileName` by which `find` finds the copy. */
  keep: (photo: PickedImage) => PickedImage;
  /** Waits for pending copies. Resolves to the photo with the copy's current `uri`, or to nothing without a copy. */
  find: (photo: PickedImage) => Promise<PickedImage | undefined>;
  /** Deletes all copies but those of `photos`. */
  dropOthers: (photos: PickedImage[]) => Promise<void>;
}

/** The platform's storage for the copies. */
interface PhotosFolder extends Omit<KeptPhotos, 'keep'> {
  copy: (photo: PickedImage, fileName: string) => Promise<void>;
}

/** Copies one photo at a time, because resizing holds the whole bitmap in memory. */
export function createKeptPhotos({ copy, find, dropOthers }: PhotosFolder): KeptPhotos {
  let copying = Promise.resolve();
  return {
    keep: (photo) => {
      const fileName = `${createRandomId()}.jpeg`;
      // Ignore a photo that cannot be read: `find` resolves to nothing for it.
      copying = copying.then(() => copy(photo, fileName)).catch(() => undefined);
      return { ...photo, fileName };
    },
    find: async (photo) => {
      await copying;
      return find(photo);
    },
    dropOthers,
  };
}
