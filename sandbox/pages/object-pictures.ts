/*
 * Draws an object picture from the name and number in its file name. The name selects the shapes
 * in DRAWINGS; the number alone determines palette, direction and size, so the same address gives
 * the same picture each time.
 */
import type { HttpRoute } from '../http/exchange';
import { notFound } from '../refusals';
import { DRAWINGS } from '../tables/drawings';
import { drawingAnswer } from './pictures';

const WIDTH = 320;
const HEIGHT = 240;
/**
 * The floor starts here and fills the remaining 60 units of the height.
 */
const FLOOR = 180;

/** The colours of wall and floor, then the object's main, dark and light colour. */
const PALETTES = [
  ['#e8eef2', '#cfd8dc', '#3d6b8c', '#24404f', '#a9c7da'],
  ['#f6ede0', '#dccbb2', '#a8653a', '#5b3a26', '#e6b98c'],
  ['#e9f0e6', '#c9d6c2', '#4f7d4a', '#2c4a2b', '#b4d0a6'],
  ['#f5e9ea', '#dec6c9', '#a0475a', '#54242f', '#e3aab4'],
  ['#efeaf5', '#d2c8e0', '#6a559a', '#392d57', '#c0b2de'],
  ['#f7f2dc', '#e0d7ae', '#b08a1e', '#5a4712', '#ead486'],
] as const;

/** Draws photos of objects: `/images/objects/velo-12.svg` is a bicycle, whose number varies its colours and size. */
export const objectPictureRoute: HttpRoute = {
  method: 'GET',
  path: '/images/objects/:file',
  // The greedy first group keeps hyphens inside the name: "velo-de-ville-12.svg" gives
  // "velo-de-ville" and 12.
  answer({ params }) {
    const [, name = '', digits] = /^(.+)-(\d+)\.svg$/.exec(params.file ?? '') ?? [];
    const shapes = DRAWINGS.get(name);
    if (!shapes) throw notFound();
    const number = Number(digits);
    // Number 12 takes palette 0, as 12 % 6 is 0, and 13 takes palette 1.
    const [wall, floor, main, dark, light] = PALETTES[number % PALETTES.length] ?? PALETTES[0];
    const tones: Record<string, string> = { k: wall, m: main, d: dark, l: light };
    const drawn = shapes.map(({ tone, isLine, sizes: [a, b, c, d, e] }) =>
      isLine
        ? `<line x1="${a}" y1="${b}" x2="${c}" y2="${d}" stroke="${tones[tone]}" stroke-width="${e}" stroke-linecap="round"/>`
        : `<rect x="${a}" y="${b}" width="${c}" height="${d}" rx="${e}" fill="${tones[tone]}"/>`,
    );
    // Odd numbers mirror the object. Scaling happens around the point (160, 206), which keeps its
    // place, so the object neither leaves the picture nor lifts off the floor.
    const direction = number % 2 === 0 ? 1 : -1;
    // Ranges from 0.85 to 1.05: number 12 gives 0.85 + 2 × 0.05 = 0.95.
    const size = 0.85 + (number % 5) * 0.05;
    return drawingAnswer(
      `<rect width="${WIDTH}" height="${HEIGHT}" fill="${wall}"/>
<rect y="${FLOOR}" width="${WIDTH}" height="${HEIGHT - FLOOR}" fill="${floor}"/>
<g transform="translate(${WIDTH / 2} 206) scale(${direction * size} ${size}) translate(${-WIDTH / 2} -206)">${drawn.join('')}</g>`,
      { width: WIDTH, height: HEIGHT },
    );
  },
};
