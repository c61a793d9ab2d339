/** Compares two values by their content. A member that is undefined equals a missing one. */
export function isDeepEqual(first: unknown, second: unknown): boolean {
  if (Object.is(first, second)) return true;
  if (first instanceof Date && second instanceof Date) return first.getTime() === second.getTime();
  if (!isRecord(first) || !isRecord(second) || Array.isArray(first) !== Array.isArray(second)) return false;

  const names = new Set([...Object.keys(first), ...Object.keys(second)]);
  return [...names].every((name) => isDeepEqual(first[name], second[name]));
}

/** Only plain records and lists are compared by their members. Files and React elements are compared by identity. */
export function isRecord(value: unknown): value is Record<string, unknown> {
  if (typeof value !== 'object' || value === null || '$$typeof' in value) return false;
  return Array.isArray(value) || Object.getPrototypeOf(value) === Object.prototype;
}
