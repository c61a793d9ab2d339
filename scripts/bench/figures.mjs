/** How much slower the processor of a cheap phone is than this one, in all measurements. */
export const SLOW_DOWN = 4;

export function median(values) {
  return [...values].sort((first, second) => first - second)[Math.floor(values.length / 2)];
}

export function kilobytes(bytes) {
  return `${Math.round(bytes / 1000).toLocaleString('en')} kB`.padStart(9);
}
