import { loadAsync } from 'expo-font';

/** The bundler's asset of each font file, by the name of the font. */
export type FontFiles = Record<string, number>;

export async function loadFonts(files: FontFiles): Promise<void> {
  await loadAsync(files);
}
