import type { FontFiles } from './types';

export async function loadFonts(files: FontFiles): Promise<void> {
  const faces = Object.entries(files).map(async ([name, file]) => {
    // For a browser the bundler names the file by its address.
    const face = await new FontFace(name, `url(${file})`).load();
    document.fonts.add(face);
  });
  await Promise.all(faces);
}
