import type { Point } from './distances';

const PRECISION = 100_000;

/** Writes a line as an encoded polyline: differences in groups of five bits, as printable characters. */
export function encodePolyline(line: Point[]): string {
  let last = [0, 0];
  return line
    .map(({ lat, lng }) => {
      const current = [Math.round(lat * PRECISION), Math.round(lng * PRECISION)];
      const text = current.map((value, index) => encodeNumber(value - (last[index] ?? 0))).join('');
      last = current;
      return text;
    })
    .join('');
}

function encodeNumber(value: number): string {
  let rest = value < 0 ? ~(value << 1) : value << 1;
  let text = '';
  while (rest >= 0x20) {
    text += String.fromCharCode((0x20 | (rest & 0x1f)) + 63);
    rest >>= 5;
  }
  return text + String.fromCharCode(rest + 63);
}
