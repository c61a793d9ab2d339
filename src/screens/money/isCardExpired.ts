import { endOfMonth } from 'date-fns/endOfMonth';
import { isPast } from 'date-fns/isPast';

/** Cards are valid until the end of the printed month. */
export function isCardExpired(expirationDate: Date): boolean {
  return isPast(endOfMonth(expirationDate));
}
