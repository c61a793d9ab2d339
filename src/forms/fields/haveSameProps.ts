/**
 * Compares the properties of two draws of a field: its settings by content, since callers write them anew at
 * every draw, everything else by identity.
 */
export function haveSameProps<Props extends object>(settings: (keyof Props)[]) {
  return (previous: Readonly<Props>, next: Readonly<Props>): boolean => {
    const names = new Set([...Object.keys(previous), ...Object.keys(next)]) as Set<keyof Props>;
    return [...names].every((name) =>
      settings.includes(name)
        ? isDeepEqual(previous[name], next[name])
        : Object.is(previous[name], next[name]),
    );
  };
}

function isDeepEqual(first: unknown, second: unknown): boolean {
  if (Object.is(first, second)) return true;
  if (!isPlainRecord(first) || !isPlainRecord(second)) return false;

  const names = Object.keys(first);
  return (
    names.length === Object.keys(second).length &&
    names.every((name) => name in second && isDeepEqual(first[name], second[name]))
  );
}

/** Elements are compared by identity: they hold their whole family. */
function isPlainRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !('$$typeof' in value);
}
