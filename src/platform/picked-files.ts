import { Directory, File, Paths } from 'expo-file-system';

/** Folders in the cache where the pickers and `shrinkPhoto` leave copies of chosen files. */
const FOLDERS = ['ImagePicker', 'DocumentPicker', 'ImageManipulator'];

/**
 * Finds the photo that the camera took after `since`, in milliseconds, if Android ended the app while the camera was
 * open. Photos that reached the app are not found: the picker moves them to another file.
 */
export function findCameraPhoto(since: number): string | undefined {
  const folder = new Directory(Paths.cache, 'ImagePicker');
  const files = folder.exists ? folder.list() : [];
  // The file is empty until the user has taken the photo.
  return files.find((file) => file instanceof File && file.size > 0 && (file.modificationTime ?? 0) >= since)
    ?.uri;
}

/** Deletes the given files if they are copies in the cache, for example after an upload. */
export function dropPickedFiles(uris: string[]): void {
  const copies = uris.filter((uri) => FOLDERS.some((folder) => uri.includes(`/${folder}/`)));
  for (const file of copies.map((uri) => new File(uri))) if (file.exists) file.delete();
}

export function dropAllPickedFiles(): void {
  const folders = FOLDERS.map((name) => new Directory(Paths.cache, name));
  for (const folder of folders) if (folder.exists) folder.delete();
}
