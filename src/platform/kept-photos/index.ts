import { Directory, File, Paths } from 'expo-file-system';
import { createRandomId } from '../random-id';
import { shrinkPhoto } from './shrinkPhoto';
import type { KeptPhotos } from './types';

/** An update of the app may move the folder, but not what is in it. */
const getFolder = () => new Directory(Paths.document, 'kept-photos');

export const keptPhotos: KeptPhotos = {
  keep: async (photo) => {
    const small = await shrinkPhoto(photo);
    const folder = getFolder();
    folder.create({ idempotent: true });
    const fileName = `${createRandomId()}.jpeg`;
    const copy = new File(folder, fileName);
    await new File(small.uri).move(copy);
    return { uri: copy.uri, width: small.width, height: small.height, fileName };
  },

  find: async (photo) => {
    if (!photo.fileName) return undefined;
    const copy = new File(getFolder(), photo.fileName);
    return copy.exists ? { ...photo, uri: copy.uri } : undefined;
  },

  dropOthers: async (photos) => {
    const folder = getFolder();
    if (!folder.exists) return;
    const names = photos.map(({ fileName }) => fileName);
    for (const file of folder.list()) if (!names.includes(file.name)) file.delete();
  },
};
