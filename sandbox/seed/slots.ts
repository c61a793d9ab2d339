import { addDays, toFrenchDateTime } from '../clock';
import type { OfferSlot, RideRecord } from '../store/records';

/** Pickup and delivery slots of a prepaid ride: hours if a partner has published it, otherwise parts of the day. */
export function createSlots(
  today: string,
  { byHours }: { byHours: boolean },
): Pick<RideRecord, 'seller_availabilities' | 'buyer_availabilities'> {
  const tomorrow = addDays(today, 1);
  const dayAfter = addDays(today, 2);
  if (byHours) {
    return {
      seller_availabilities: [createHours(tomorrow, '09:00:00', '12:00:00')],
      buyer_availabilities: [
        createHours(tomorrow, '14:00:00', '18:00:00'),
        createHours(dayAfter, '09:00:00', '18:00:00'),
      ],
    };
  }
  return {
    seller_availabilities: [createPart(tomorrow, 'morning'), createPart(tomorrow, 'afternoon')],
    buyer_availabilities: [
      createPart(tomorrow, 'morning'),
      createPart(tomorrow, 'evening'),
      createPart(dayAfter, 'all_day'),
    ],
  };
}

export function createPart(day: string, slot: OfferSlot['slot']): OfferSlot {
  return { date: toFrenchDateTime(day, '00:00:00'), slot, start_time: null, end_time: null };
}

function createHours(day: string, start: string, end: string): OfferSlot {
  return {
    date: toFrenchDateTime(day, '00:00:00'),
    slot: null,
    start_time: toFrenchDateTime(day, start),
    end_time: toFrenchDateTime(day, end),
  };
}
