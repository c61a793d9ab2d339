/** Pseudo-random choices, the same sequence for the same seed. */
export function createRandom(seed: number) {
  let state = seed;
  /** Returns the next number, from 0 to just below 1. */
  const next = () => {
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) >>> 0;
    return state / 2 ** 32;
  };
  return {
    next,
    between: (first: number, last: number) => first + Math.floor(next() * (last - first + 1)),
    from<Item>(items: readonly Item[]): Item {
      const item = items[Math.floor(next() * items.length)];
      if (item === undefined) throw new Error('Nothing to choose from');
      return item;
    },
  };
}
