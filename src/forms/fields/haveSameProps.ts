import { isDeepEqual } from '../isDeepEqual';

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
