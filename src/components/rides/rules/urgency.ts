import type { Ride } from '@/api/records/ride';
import { getFrenchEndOfDay, readDay } from '@/core/days';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';

type PickupWindow = Pick<Ride, 'to_pickup_date'>;

/** The end of the pick-up window. A date without a time ends with that day in France. */
function getPickupEnd({ to_pickup_date }: PickupWindow): Date {
  const hasNoTime = /^\d{4}-\d\d-\d\d$/.test(to_pickup_date);
  return hasNoTime ? getFrenchEndOfDay(to_pickup_date) : new Date(to_pickup_date);
}

/** The number of days from today to the last day of the pick-up window. */
function countDaysLeft({ to_pickup_date }: PickupWindow): number {
  return differenceInCalendarDays(readDay(to_pickup_date), new Date());
}

/** Whether the pick-up must be today, tomorrow or the day after. */
export function isRideUrgent(ride: PickupWindow): boolean {
  return getPickupEnd(ride) > new Date() && countDaysLeft(ride) <= 2;
}

/**
 * Whether today is the last day to pick up. East of France, the next day may have begun while the window is still open.
 */
export function isRideExpiringToday(ride: PickupWindow): boolean {
  return countDaysLeft(ride) <= 0;
}

export function isRideExpiringTomorrow(ride: PickupWindow): boolean {
  return countDaysLeft(ride) === 1;
}
