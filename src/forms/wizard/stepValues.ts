/**
 * Replaces every undefined or missing member by its default, at any depth. Lists are completed item by item. Null
 * stays null.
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
 * Restores members that are not in the schema and that zod has therefore removed, such as the id of a saved card,
 * which has no field. Members that the schema has changed, and lists that it has shortened, stay as they are.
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

/**
 * Whether a value is merged member by member: only plain records are, while dates and files are replaced as a whole.
 */
function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;
}
