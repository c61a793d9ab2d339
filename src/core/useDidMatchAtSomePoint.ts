import { useState } from 'react';

/** Turns true in the first render in which `x` is `match`, and stays true until the component unmounts. */
export function useDidMatchAtSomePoint<Value>({ x, match }: { x: Value; match: Value }): boolean {
  const [didMatch, setDidMatch] = useState(x === match);
  if (!didMatch && x === match) setDidMatch(true);
  return didMatch;
}
