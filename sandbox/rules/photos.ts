import { notFound } from '../refusals';
import type { PhotoRecord } from '../store/records';
import { detectPicture, keepFile } from '../store/files';
import type { Store } from '../store/store';

/** Adds the files that are images. Returns false if any file is no image. */
export function addPhotos(store: Store, photos: PhotoRecord[], files: Buffer[]): boolean {
  for (const data of files) {
    const type = detectPicture(data);
    if (type) photos.push({ id: store.newPartId(), path: keepFile(store, { type, data }) });
  }
  return files.every((data) => detectPicture(data) !== null);
}

export function deletePhoto(store: Store, photos: PhotoRecord[], id: number): void {
  const index = photos.findIndex((photo) => photo.id === id);
  if (index < 0) throw notFound();
  deletePhotos(store, photos.splice(index, 1));
}

export function deletePhotos(store: Store, photos: PhotoRecord[]): void {
  for (const { path } of photos) store.files.delete(path);
}
