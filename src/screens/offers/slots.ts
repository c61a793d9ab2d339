import { type Slot, SLOTS } from '@/api/enumerations/offers';
import type { OfferSlot } from '@/api/records/offerSlot';
import { readDay } from '@/core/days';
import type { SelectItems } from '@/forms/select/selectItems';
import { formatDate } from '@/i18n/dates';
import type { Translate } from '@/i18n/types';
import { addHours } from 'date-fns/addHours';

/** The items of a slot field. The key of each item is its slot as JSON. */
export function buildSelectItemFromAvailabilities({
  availabilities,
  t,
}: {
  availabilities: readonly OfferSlot[];
  t: Translate<'rides'>;
}): SelectItems {
  return Object.fromEntries(
    availabilities.map((availability) => {
      const label = `${getDayLabel(readDay(availability.date))}, ${getTimeLabel(availability, t)}`;
      return [getSlotKey(availability), { label }];
    }),
  );
}

export function getSlotKey({ date, slot, start_time, end_time }: OfferSlot): string {
  return JSON.stringify({ date, slot, start_time, end_time });
}

export function readSlot(key: string): OfferSlot {
  return JSON.parse(key) as OfferSlot;
}

/** Returns the label of a day, such as "Mer. 05 mars". */
function getDayLabel(date: Date): string {
  const weekday = formatDate(date, 'EEEE').slice(0, 3);
  return `${weekday.charAt(0).toUpperCase()}${weekday.slice(1)}.${formatDate(date, ' dd MMMM')}`;
}

/** Returns the label of a time of day, such as "matin." or "entre 08h et 12h". */
function getTimeLabel({ slot, start_time, end_time }: OfferSlot, t: Translate<'rides'>): string {
  if (!slot && start_time && end_time) {
    const getHour = (time: string) => formatDate(new Date(time), 'HH');
    return t('commons.timeWindow.hours', { startTime: getHour(start_time), endTime: getHour(end_time) });
  }
  const name = t(`commons.timeWindow.slots.${slot ?? 'all_day'}`);
  return `${name.charAt(0).toLowerCase()}${name.slice(1)}.`;
}

/** Compares parts of the day with slots given by hours. "all_day" counts as the end of the day. */
const PARTS_HOURS: Record<Slot, { start: number; end: number }> = {
  morning: { start: 0, end: 12 },
  afternoon: { start: 12, end: 18 },
  evening: { start: 18, end: 24 },
  all_day: { start: 24, end: 24 },
};

/** Whether the delivery slot comes after the pick-up slot. Both are keys of items, see `readSlot`. */
export function isDepositAfterPickUp(depositKey: string | undefined, pickupKey: string | undefined): boolean {
  if (!depositKey || !pickupKey) return false;
  const [deposit, pickup] = [readSlot(depositKey), readSlot(pickupKey)];
  if (deposit.date !== pickup.date) return new Date(deposit.date) > new Date(pickup.date);

  const hasHours = deposit.start_time && pickup.end_time;
  if (!hasHours && deposit.slot && pickup.slot) return getRank(deposit) > getRank(pickup);
  const start = getTime(deposit, 'start');
  const end = getTime(pickup, 'end');
  return start && end ? start >= end : getRank(deposit) > getRank(pickup);
}

/** Returns the position of a slot within its day. A slot without a part of the day comes before the morning. */
function getRank({ slot }: OfferSlot): number {
  return slot ? SLOTS.indexOf(slot) : -1;
}

function getTime(slot: OfferSlot, edge: 'start' | 'end'): Date | undefined {
  const time = slot[`${edge}_time`];
  if (time) return new Date(time);
  return slot.slot ? addHours(new Date(slot.date), PARTS_HOURS[slot.slot][edge]) : undefined;
}
