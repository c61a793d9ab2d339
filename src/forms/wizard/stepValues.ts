/**
 * Gives every member that is missing or without a value the default's, at any depth; lists are completed position by
 * position. A null is a value.
 */
export function completeByDefaults<Value>(saved: Value | undefined, defaults: Value): Value {
  return complete(saved, defaults) as Value;
}

function complete(saved: unknown, defaults: unknown): unknown {
  if (saved === undefined) return defaults;

  if (Array.isArray(saved) && Array.isArray(defaults)) {
    const length = Math.max(saved.length, defaults.length);
    return Array.from({ length }, (_, index) => complete(saved[index], defaults[index]));
  }
  if (isRecord(saved) && isRecord(defaults)) {
    const names = Object.keys({ ...defaults, ...saved });
    return Object.fromEntries(names.map((name) => [name, complete(saved[name], defaults[name])]));
  }
  return saved;
}

/**
 * Gives back what a schema has dropped because it doesn't know it: a step also carries values that it never shows, such
 * as the id of a saved card. What the schema has changed, emptied or left out of a list stays as it made it.
 */
export function keepCarriedValues<Known>(known: Known, given: unknown): Known {
  return restore(known, given) as Known;
}

function restore(known: unknown, given: unknown): unknown {
  if (Array.isArray(known) && Array.isArray(given) && known.length === given.length) {
    return known.map((item, index) => restore(item, given[index]));
  }
  if (!isRecord(known) || !isRecord(given)) return known;
  const members = Object.entries(known).map(([name, value]) => [name, restore(value, given[name])]);
  return { ...given, ...Object.fromEntries(members) };
}

/** Dates and files are values of their own. */
function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;
}
