import type { Ride } from '@/api/records/ride';
import { addDays } from 'date-fns/addDays';
import { endOfDay } from 'date-fns/endOfDay';
import { isSameDay } from 'date-fns/isSameDay';

type PickupWindow = Pick<Ride, 'to_pickup_date'>;

/** Whether the pick-up must be today, tomorrow or the day after. */
export function isRideUrgent({ to_pickup_date }: PickupWindow): boolean {
  const now = new Date();
  const end = new Date(to_pickup_date);
  return end > now && end <= endOfDay(addDays(now, 2));
}

export function isRideExpiringToday({ to_pickup_date }: PickupWindow): boolean {
  return isSameDay(new Date(to_pickup_date), new Date());
}

export function isRideExpiringTomorrow({ to_pickup_date }: PickupWindow): boolean {
  return isSameDay(new Date(to_pickup_date), addDays(new Date(), 1));
}
