import { Directory, File, Paths } from 'expo-file-system';

/** Where the system's pickers, and what makes pictures smaller, leave copies of what people have chosen. */
const FOLDERS = ['ImagePicker', 'DocumentPicker', 'ImageManipulator'];

/** Deletes copies that have done their work, and nothing that lies elsewhere. */
export function dropPickedFiles(uris: string[]): void {
  const copies = uris.filter((uri) => FOLDERS.some((folder) => uri.includes(`/${folder}/`)));
  for (const file of copies.map((uri) => new File(uri))) if (file.exists) file.delete();
}

export function dropAllPickedFiles(): void {
  const folders = FOLDERS.map((name) => new Directory(Paths.cache, name));
  for (const folder of folders) if (folder.exists) folder.delete();
}
