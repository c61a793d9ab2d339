import { loadAsync } from 'expo-font';

/** By face name: the font file, as the bundler hands it over. */
export type FontFiles = Record<string, number>;

export async function loadFonts(files: FontFiles): Promise<void> {
  await loadAsync(files);
}
