import type { Ride } from '@/api/records/ride';
import { readDay } from '@/core/days';
import type { TranslateWithin } from '@/i18n/types';
import { isRideExpiringToday, isRideExpiringTomorrow, isRideUrgent } from './urgency';

interface DeliveryTimeArguments {
  ride: Pick<Ride, 'from_pickup_date' | 'to_pickup_date'>;
  t: TranslateWithin<'rides', 'commons.deliveryTime'>;
}

/** The text that says by when a ride must be delivered. The first match wins. */
export function getDeliveryTimeTranslation({ ride, t }: DeliveryTimeArguments): string {
  const end = readDay(ride.to_pickup_date);
  if (!isRideUrgent(ride)) return t('inRange', { from: readDay(ride.from_pickup_date), to: end });
  if (isRideExpiringToday(ride)) return t('today');
  if (isRideExpiringTomorrow(ride)) return t('tomorrow');
  return t('beforeDate', { date: end });
}
