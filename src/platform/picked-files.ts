import { Directory, File, Paths } from 'expo-file-system';

/** Folders in the cache where the pickers and `shrinkPhoto` leave copies of chosen files. */
const FOLDERS = ['ImagePicker', 'DocumentPicker', 'ImageManipulator'];

/** Deletes those of these files that are copies in the cache, for example after an upload. */
export function dropPickedFiles(uris: string[]): void {
  const copies = uris.filter((uri) => FOLDERS.some((folder) => uri.includes(`/${folder}/`)));
  for (const file of copies.map((uri) => new File(uri))) if (file.exists) file.delete();
}

export function dropAllPickedFiles(): void {
  const folders = FOLDERS.map((name) => new Directory(Paths.cache, name));
  for (const folder of folders) if (folder.exists) folder.delete();
}
