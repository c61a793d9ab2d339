import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import opentype, { type Glyph } from 'opentype.js';
import type { HttpRoute } from '../http/exchange';
import { notFound } from '../refusals';

/*
 * Map libraries render labels from signed distance fields (SDF): a glyph is an image of the distances to its outline.
 * Font size, margin around a glyph and greatest distance are fixed by the format, in pixels.
 */
const SIZE = 24;
const MARGIN = 3;
const RADIUS = 8;
/** The share of the values from 0 to 255 that stands for points inside the outline. */
const INSIDE = 0.25;
/** Pixels from the top of a text line to its baseline. */
const ASCENT = 26;

const FONT_FILE = join(__dirname, '../../assets/fonts/Euclid-Circular-A-Medium.ttf');

/** Serves the glyphs of map labels to phones, in the app's font whatever font the map style names. */
export const lettersRoute: HttpRoute = {
  method: 'GET',
  path: '/fonts/v1/mapbox/:fonts/:range',
  answer({ params: { fonts = '', range = '' } }) {
    const [, first, last] = /^(\d+)-(\d+)\.pbf$/.exec(range) ?? [];
    if (!first || !last) throw notFound();
    return {
      status: 200,
      headers: { 'Content-Type': 'application/x-protobuf', 'Cache-Control': 'private, max-age=3600' },
      content: writeLetters(fonts, Number(first), Number(last)),
    };
  },
};

function writeLetters(fonts: string, first: number, last: number): Buffer {
  const font = opentype.parse(new Uint8Array(readFileSync(FONT_FILE)).buffer);
  const letters: Buffer[] = [];
  for (let code = first; code <= Math.min(last, first + 255); code += 1) {
    const letter = String.fromCodePoint(code);
    if (font.hasChar(letter)) letters.push(writeLetter(code, font.charToGlyph(letter), font.unitsPerEm));
  }
  const stack = [
    writeField(1, Buffer.from(fonts)),
    writeField(2, Buffer.from(`${first}-${last}`)),
    ...letters.map((letter) => writeField(3, letter)),
  ];
  return writeField(1, Buffer.concat(stack));
}

function writeLetter(code: number, glyph: Glyph, unitsPerEm: number): Buffer {
  const edges = getEdges(glyph);
  const xs = edges.flatMap(([from, to]) => [from[0], to[0]]);
  const ys = edges.flatMap(([from, to]) => [from[1], to[1]]);
  const [left, top] = edges.length > 0 ? [Math.floor(Math.min(...xs)), Math.floor(Math.min(...ys))] : [0, 0];
  const [width, height] =
    edges.length > 0 ? [Math.ceil(Math.max(...xs)) - left, Math.ceil(Math.max(...ys)) - top] : [0, 0];
  const advance = Math.round(((glyph.advanceWidth ?? 0) * SIZE) / unitsPerEm);

  const picture = Buffer.alloc(edges.length > 0 ? (width + 2 * MARGIN) * (height + 2 * MARGIN) : 0);
  for (const index of picture.keys()) {
    const column = index % (width + 2 * MARGIN);
    const row = Math.floor(index / (width + 2 * MARGIN));
    const distance = getDistance([left - MARGIN + column + 0.5, top - MARGIN + row + 0.5], edges);
    picture[index] = Math.max(0, Math.min(255, Math.round(255 * (1 - INSIDE - distance / RADIUS))));
  }
  return Buffer.concat([
    writeField(1, code),
    ...(picture.length > 0 ? [writeField(2, picture)] : []),
    writeField(3, width),
    writeField(4, height),
    writeField(5, toUnsigned(left)),
    writeField(6, toUnsigned(-top - ASCENT)),
    writeField(7, advance),
  ]);
}

type Point = [x: number, y: number];
type Edge = [from: Point, to: Point];

const CURVE_STEPS = 6;

/** The glyph's outline as straight lines, in pixels. The baseline is at y = 0, and y grows downwards. */
function getEdges(glyph: Glyph): Edge[] {
  const edges: Edge[] = [];
  let start: Point = [0, 0];
  let pen: Point = [0, 0];
  const drawTo = (point: Point) => {
    edges.push([pen, point]);
    pen = point;
  };
  for (const command of glyph.getPath(0, 0, SIZE).commands) {
    if (command.type === 'Z') drawTo(start);
    else if (command.type === 'M') start = pen = [command.x, command.y];
    else if (command.type === 'L') drawTo([command.x, command.y]);
    else if (command.type === 'Q') {
      const from = pen;
      const bend = (axis: 0 | 1, control: number, end: number, t: number) =>
        (1 - t) ** 2 * from[axis] + 2 * t * (1 - t) * control + t ** 2 * end;
      for (let step = 1; step <= CURVE_STEPS; step += 1) {
        const t = step / CURVE_STEPS;
        drawTo([bend(0, command.x1, command.x, t), bend(1, command.y1, command.y, t)]);
      }
    }
  }
  return edges;
}

/** The distance from a point to the outline, negative inside. */
function getDistance([x, y]: Point, edges: Edge[]): number {
  let nearest = Infinity;
  let windings = 0;
  for (const [[x1, y1], [x2, y2]] of edges) {
    const [width, height] = [x2 - x1, y2 - y1];
    const along = ((x - x1) * width + (y - y1) * height) / (width ** 2 + height ** 2 || 1);
    const t = Math.max(0, Math.min(1, along));
    nearest = Math.min(nearest, Math.hypot(x - x1 - t * width, y - y1 - t * height));
    if (y1 > y !== y2 > y && x < x1 + ((y - y1) / height) * width) windings += y2 > y1 ? 1 : -1;
  }
  return windings === 0 ? nearest : -nearest;
}

/** Writes a field of a protocol buffer: a number, or bytes. */
function writeField(field: number, value: number | Buffer): Buffer {
  return typeof value === 'number'
    ? Buffer.from([field << 3, ...writeNumber(value)])
    : Buffer.concat([Buffer.from([(field << 3) | 2, ...writeNumber(value.length)]), value]);
}

function writeNumber(value: number): number[] {
  return value < 128 ? [value] : [(value % 128) + 128, ...writeNumber(Math.floor(value / 128))];
}

/** Zigzag encoding, as protocol buffers write signed numbers. */
const toUnsigned = (value: number): number => (value < 0 ? -2 * value - 1 : 2 * value);
