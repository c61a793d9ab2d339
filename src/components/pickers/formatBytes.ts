const UNITS = ['bytes', 'Ko', 'Mo', 'Go', 'To', 'Po'];
const STEP = 1000;

/** A size for people, without decimals: "7 Mo". */
export function formatBytes(bytes = 0): string {
  let value = bytes;
  let unit = 0;
  while (value >= STEP && unit < UNITS.length - 1) {
    value /= STEP;
    unit += 1;
  }
  return `${Math.round(value)} ${UNITS[unit]}`;
}
