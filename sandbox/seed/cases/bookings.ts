import type { Step, Story } from '../stories';

/** A story in which the owner accepts the carrier's first offer and books, followed by the steps in `then`. */
export function tellBooking({
  age,
  says,
  price,
  then = [],
  ...story
}: Omit<Story, 'steps'> & {
  /** Days since the carrier's first message. The booking is a day later. */
  age: number;
  says: string;
  /** The price that the carrier has proposed, in euros. */
  price?: number;
  then?: Step[];
}): Story {
  return {
    ...story,
    steps: [
      [`${age} 10:12`, 'carrier', 'says', says],
      ...(price ? [[`${age} 10:13`, 'carrier', 'proposes', price] satisfies Step] : []),
      [`${age} 18:30`, 'owner', 'says', 'Bonjour, cela me convient très bien, je réserve.'],
      ...(then.some(([, , act]) => act === 'books')
        ? []
        : [[`${age - 1} 08:45`, 'owner', 'books'] satisfies Step]),
      ...then,
    ],
  };
}
