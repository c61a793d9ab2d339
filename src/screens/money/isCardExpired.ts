import { endOfMonth } from 'date-fns/endOfMonth';
import { isPast } from 'date-fns/isPast';

/** Banks print a month on a card, and honour it to its end. */
export function isCardExpired(expirationDate: Date): boolean {
  return isPast(endOfMonth(expirationDate));
}
