import { useState } from 'react';

/** Stays true once `x` has been `match`: what a form has shown does not go away again. */
export function useDidMatchAtSomePoint<Value>({ x, match }: { x: Value; match: Value }): boolean {
  const [didMatch, setDidMatch] = useState(x === match);
  if (!didMatch && x === match) setDidMatch(true);
  return didMatch;
}
