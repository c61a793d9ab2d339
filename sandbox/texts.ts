/** Without accents and capitals, as texts are compared: "Étagère" becomes "etagere". */
export function simplify(text: string): string {
  return text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();
}

/** As a part of an address: "Vélo de ville" becomes "velo-de-ville". */
export function toSlug(text: string): string {
  return simplify(text)
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');
}
