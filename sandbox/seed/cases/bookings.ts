import type { Step, Story } from '../stories';

/** A deal that went smoothly, with what came after the booking. */
export function tellBooking({
  age,
  says,
  price,
  then = [],
  ...story
}: Omit<Story, 'steps'> & {
  /** Days since the carrier wrote; the booking came the day after. */
  age: number;
  says: string;
  /** What the carrier asked for, in euros. */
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
