import type { FontFiles } from './fonts';

/** The app's fonts have no Greek and Cyrillic letters, for which a browser would take a face with serifs. */
const OTHER_LETTERS = { unicodeRange: 'U+370-52F' };
const PLAIN_FACES = ['Arial', 'Roboto', 'Noto Sans', 'Liberation Sans', 'DejaVu Sans'];

export async function loadFonts(files: FontFiles): Promise<void> {
  const faces = Object.entries(files).map(async ([name, file]) => {
    // For a browser the bundler names the file by its address.
    const face = await new FontFace(name, `url(${file})`).load();
    document.fonts.add(face);
    const sources = PLAIN_FACES.map((plainName) => `local('${plainName}')`).join(', ');
    document.fonts.add(new FontFace(name, sources, OTHER_LETTERS));
  });
  await Promise.all(faces);
}
