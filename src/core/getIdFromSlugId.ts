/** The id at the end of words joined by hyphens, as in "canape-d-angle-4512"; it may also stand alone. */
export function getIdFromSlugId(text: string): number | undefined {
  return toInteger(text.split('-').at(-1) ?? '');
}

/** The number that a text begins with. */
export function toInteger(text: string): number | undefined {
  const number = Number.parseInt(text, 10);
  return Number.isNaN(number) ? undefined : number;
}
