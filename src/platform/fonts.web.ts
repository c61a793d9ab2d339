import type { FontFiles } from './fonts';

/** Greek and Cyrillic letters, which the app's fonts lack. Browsers would fall back to a serif font for them. */
const OTHER_LETTERS = { unicodeRange: 'U+370-52F' };
const PLAIN_FACES = ['Arial', 'Roboto', 'Noto Sans', 'Liberation Sans', 'DejaVu Sans'];

export async function loadFonts(files: FontFiles): Promise<void> {
  const faces = Object.entries(files).map(async ([name, file]) => {
    // On the web, the bundler's asset is the URL of the file.
    const face = await new FontFace(name, `url(${file})`).load();
    document.fonts.add(face);
    const sources = PLAIN_FACES.map((plainName) => `local('${plainName}')`).join(', ');
    document.fonts.add(new FontFace(name, sources, OTHER_LETTERS));
  });
  await Promise.all(faces);
}
