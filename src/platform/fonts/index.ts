import { loadAsync } from 'expo-font';
import type { FontFiles } from './types';

export async function loadFonts(files: FontFiles): Promise<void> {
  await loadAsync(files);
}
