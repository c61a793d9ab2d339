import type { PickedImage } from './picked-images';
import { createRandomId } from './random-id';

/** Copies of picked photos, small enough to travel, that survive restarts and a purge of the device's caches. */
export interface KeptPhotos {
  /** Gives the photo the name by which its copy is found. The copy itself takes a moment. */
  keep: (photo: PickedImage) => PickedImage;
  /** The copy as this run of the app can read it, once it is made; nothing when there is none. */
  find: (photo: PickedImage) => Promise<PickedImage | undefined>;
  dropOthers: (photos: PickedImage[]) => Promise<void>;
}

/** Where a device has them. */
export interface PhotosFolder extends Omit<KeptPhotos, 'keep'> {
  copy: (photo: PickedImage, fileName: string) => Promise<void>;
}

/** Makes one copy after the other: a photo takes much memory while it is made smaller. */
export function createKeptPhotos({ copy, find, dropOthers }: PhotosFolder): KeptPhotos {
  let copying = Promise.resolve();
  return {
    keep: (photo) => {
      const fileName = `${createRandomId()}.jpeg`;
      // What cannot be read is not found later.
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
