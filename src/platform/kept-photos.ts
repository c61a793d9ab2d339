import { Directory, File, Paths } from 'expo-file-system';
import { createKeptPhotos } from './createKeptPhotos';
import { shrinkPhoto } from './shrinkPhoto';

/** Call this at each use: the path of the documents folder can change with an update of the app. */
const getFolder = () => new Directory(Paths.document, 'kept-photos');

export const keptPhotos = createKeptPhotos({
  copy: async (photo, fileName) => {
    const { uri } = await shrinkPhoto(photo.uri);
    const folder = getFolder();
    folder.create({ idempotent: true });
    await new File(uri).move(new File(folder, fileName));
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
});
