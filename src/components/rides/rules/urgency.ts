import type { Ride } from '@/api/records/ride';
import { addDays } from 'date-fns/addDays';
import { endOfDay } from 'date-fns/endOfDay';
import { isSameDay } from 'date-fns/isSameDay';

type PickupWindow = Pick<Ride, 'to_pickup_date'>;

/** The last instant to pick up. A window that ends in a mere day ends with that day in France. */
export function getPickupEnd({ to_pickup_date }: PickupWindow): Date {
  if (!/^\d{4}-\d\d-\d\d$/.test(to_pickup_date)) return new Date(to_pickup_date);
  const year = Number(to_pickup_date.slice(0, 4));
  const isSummer = to_pickup_date >= getLastSunday(year, 2) && to_pickup_date < getLastSunday(year, 9);
  return new Date(`${to_pickup_date}T23:59:59${isSummer ? '+02:00' : '+01:00'}`);
}

/** On which clocks change in March (2) and October (9). */
function getLastSunday(year: number, month: number): string {
  const lastDay = new Date(Date.UTC(year, month + 1, 0));
  lastDay.setUTCDate(lastDay.getUTCDate() - lastDay.getUTCDay());
  return lastDay.toISOString().slice(0, 10);
}

/** Whether the pick-up must be today, tomorrow or the day after. */
export function isRideUrgent(ride: PickupWindow): boolean {
  const now = new Date();
  const end = getPickupEnd(ride);
  return end > now && end <= endOfDay(addDays(now, 2));
}

export function isRideExpiringToday(ride: PickupWindow): boolean {
  return isSameDay(getPickupEnd(ride), new Date());
}

export function isRideExpiringTomorrow(ride: PickupWindow): boolean {
  return isSameDay(getPickupEnd(ride), addDays(new Date(), 1));
}
