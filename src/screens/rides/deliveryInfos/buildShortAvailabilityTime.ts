import type { Slot } from '@/api/enumerations/offers';
import type { Translate } from '@/i18n/types';

interface Availability {
  slot?: Slot | null;
  startTime?: string | null;
  endTime?: string | null;
  t: Translate<'rides'>;
}

/** Returns the name of a slot, such as "Matin", or else its hours, such as "09h - 12h", or an empty text. */
export function buildShortAvailabilityTime({ slot, startTime, endTime, t }: Availability): string {
  // Show the hours for a part of the day that the app does not know, which the server may send.
  const name = slot && t.optional(`commons.timeWindow.slots.${slot}`);
  if (name) return name;
  return startTime && endTime ? `${getHour(startTime)}h - ${getHour(endTime)}h` : '';
}

function getHour(time: string): string {
  return String(new Date(time).getHours()).padStart(2, '0');
}
