/** Removes accents and capitals, for comparing texts: "Étagère" becomes "etagere". */
export function simplify(text: string): string {
  return text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();
}

/** The simplified words of a text. */
export function splitWords(text: string): string[] {
  return simplify(text).match(/[a-z0-9]+/g) ?? [];
}

/** Turns a text into a part of a URL: "Vélo de ville" becomes "velo-de-ville". */
export function toSlug(text: string): string {
  return splitWords(text).join('-');
}

const euroFormat = new Intl.NumberFormat('fr-FR', { style: 'currency', currency: 'EUR' });

export function formatEuros(cents: number): string {
  return euroFormat.format(cents / 100);
}

/** Writes a day in French: "2026-03-05" becomes "05/03/2026". */
export function formatDay(day: string): string {
  return day.slice(0, 10).split('-').reverse().join('/');
}
