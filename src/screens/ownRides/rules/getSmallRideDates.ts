import type { Offer } from '@/api/records/offer';
import type { OfferSlot } from '@/api/records/offerSlot';
import type { Ride } from '@/api/records/ride';
import { readDay } from '@/core/days';
import { formatDate } from '@/i18n/dates';
import type { WithTranslation } from '@/i18n/types';
import { buildShortAvailabilityTime } from '@/screens/rides/deliveryInfos/buildShortAvailabilityTime';

type WithSlots = Pick<Offer, 'pickup_slot' | 'deposit_slot'>;

/**
 * Returns one line for each date. Booked rides have the agreed days of pick-up and delivery, others the period that the
 * owner wants.
 */
export function getSmallRideDates({
  ride,
  offer,
  t,
}: {
  ride: Pick<Ride, 'state' | 'from_pickup_date' | 'to_pickup_date'>;
  offer?: WithSlots;
} & WithTranslation<'rides'>): string[] {
  if (ride.state === 'in_progress' || ride.state === 'completed')
    return getPickupAndDeliveryDatesWithSlots({ offer, t });
  return [
    [ride.from_pickup_date, ride.to_pickup_date]
      .map((day) => t('commons.smallRide.dates', { date: readDay(day) }))
      .join(' / '),
  ];
}

/** If only the pick-up has no day, its line stays empty, so that the delivery is not mistaken for it. */
function getPickupAndDeliveryDatesWithSlots({
  offer,
  t,
}: { offer?: WithSlots } & WithTranslation<'rides'>): string[] {
  if (!offer) return [];
  const pickup = buildShortAvailability({ slot: offer.pickup_slot, t });
  return offer.deposit_slot?.date
    ? [pickup, buildShortAvailability({ slot: offer.deposit_slot, t })]
    : [pickup];
}

/** Returns a text like "05/03 Toute la journée". */
function buildShortAvailability({ slot, t }: { slot: OfferSlot | null } & WithTranslation<'rides'>): string {
  if (!slot?.date) return '';
  const { date, start_time: startTime, end_time: endTime } = slot;
  const time = buildShortAvailabilityTime({ slot: slot.slot, startTime, endTime, t });
  return `${formatDate(readDay(date), 'dd/MM')} ${time}`.trimEnd();
}
