/** Compares what two values hold; a member without a value is as good as missing. */
export function isDeepEqual(first: unknown, second: unknown): boolean {
  if (Object.is(first, second)) return true;
  if (first instanceof Date && second instanceof Date) return first.getTime() === second.getTime();
  if (!isRecord(first) || !isRecord(second) || Array.isArray(first) !== Array.isArray(second)) return false;

  const names = new Set([...Object.keys(first), ...Object.keys(second)]);
  return [...names].every((name) => isDeepEqual(first[name], second[name]));
}

/** Elements are compared by identity: they hold their whole family. */
function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !('$$typeof' in value) && !(value instanceof Date);
}
