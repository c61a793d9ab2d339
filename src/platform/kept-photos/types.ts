import type { PickedImage } from '../picked-images/types';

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
