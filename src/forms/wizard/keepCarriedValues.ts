import { isRecord } from '../isDeepEqual';

/**
 * Gives back what a schema has dropped because it doesn't know it: a step also carries values that it never shows, such
 * as the id of a saved card.
 */
export function keepCarriedValues<Known>(known: Known, given: unknown): Known {
  return complete(known, given) as Known;
}

function complete(known: unknown, given: unknown): unknown {
  if (!isRecord(known) || !isRecord(given)) return known;
  if (Array.isArray(known) && Array.isArray(given))
    return known.length === given.length ? known.map((item, index) => complete(item, given[index])) : known;
  const members = Object.entries(known).map(([name, value]) => [name, complete(value, given[name])]);
  return { ...given, ...Object.fromEntries(members) };
}
