/** Reads the ID at the end of a slug like "canape-d-angle-4512", or an ID without a slug. */
export function getIdFromSlugId(text: string): number | undefined {
  return toInteger(text.split('-').at(-1) ?? '');
}

/** Reads the number at the start of a text. */
export function toInteger(text: string): number | undefined {
  const number = Number.parseInt(text, 10);
  return Number.isNaN(number) ? undefined : number;
}
