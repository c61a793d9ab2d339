import type { Ride } from '@/api/records/ride';
import { getFrenchEndOfDay, readDay } from '@/core/days';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';

type PickupWindow = Pick<Ride, 'to_pickup_date'>;

/** The last instant to pick up. A window that ends in a mere day ends with that day in France. */
function getPickupEnd({ to_pickup_date }: PickupWindow): Date {
  const isMereDay = /^\d{4}-\d\d-\d\d$/.test(to_pickup_date);
  return isMereDay ? getFrenchEndOfDay(to_pickup_date) : new Date(to_pickup_date);
}

/** From today to the last day to pick up. */
function countDaysLeft({ to_pickup_date }: PickupWindow): number {
  return differenceInCalendarDays(readDay(to_pickup_date), new Date());
}

/** Whether the pick-up must be today, tomorrow or the day after. */
export function isRideUrgent(ride: PickupWindow): boolean {
  return getPickupEnd(ride) > new Date() && countDaysLeft(ride) <= 2;
}

/** East of France a ride's last day ends in the next night. */
export function isRideExpiringToday(ride: PickupWindow): boolean {
  return countDaysLeft(ride) <= 0;
}

export function isRideExpiringTomorrow(ride: PickupWindow): boolean {
  return countDaysLeft(ride) === 1;
}
