import { createRandomId } from '../random-id';
import type { KeptPhotos, PhotosFolder } from './types';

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
