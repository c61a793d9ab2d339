/** The factor by which all measurements slow the processor down, to match a cheap phone. */
export const SLOW_DOWN = 4;

export function median(values) {
  return [...values].sort((first, second) => first - second)[Math.floor(values.length / 2)];
}

export function kilobytes(bytes) {
  return `${Math.round(bytes / 1000).toLocaleString('en')} kB`.padStart(9);
}
