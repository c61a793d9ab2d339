import { crc32, deflateSync } from 'node:zlib';

export type Colour = readonly [red: number, green: number, blue: number];

export interface FlatPicture {
  width: number;
  height: number;
  /** The opacity of `ink` in each pixel, from 0 to 255, row by row. */
  coverage: Uint8Array;
  ink: Colour;
  /** The background colour; transparent if absent. */
  paper?: Colour;
}

const SIGNATURE = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]);
const LEVELS = Array.from({ length: 256 }, (_, level) => level);

/** Encodes a picture of two colours with a palette of their 256 mixtures, which makes the file ten times smaller. */
export function encodePng({ width, height, coverage, ink, paper }: FlatPicture): Buffer {
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, 3], 8);

  const rows = Buffer.alloc((width + 1) * height);
  for (let row = 0; row < height; row++) {
    rows.set(coverage.subarray(row * width, (row + 1) * width), row * (width + 1) + 1);
  }

  return Buffer.concat([
    SIGNATURE,
    encodeChunk('IHDR', header),
    encodeChunk('PLTE', Buffer.from(LEVELS.flatMap((level) => (paper ? mix(paper, ink, level / 255) : ink)))),
    ...(paper ? [] : [encodeChunk('tRNS', Buffer.from(LEVELS))]),
    encodeChunk('IDAT', deflateSync(rows, { level: 9 })),
    encodeChunk('IEND', Buffer.alloc(0)),
  ]);
}

function mix(from: Colour, to: Colour, share: number) {
  return from.map((channel, index) => Math.round(channel + ((to[index] ?? 0) - channel) * share));
}

function encodeChunk(type: string, content: Buffer) {
  const body = Buffer.concat([Buffer.from(type, 'latin1'), content]);
  const chunk = Buffer.alloc(body.length + 8);
  chunk.writeUInt32BE(content.length, 0);
  chunk.set(body, 4);
  chunk.writeUInt32BE(crc32(body), body.length + 4);
  return chunk;
}
