import type { Offer } from '@/api/records/offer';
import type { OfferSlot } from '@/api/records/offerSlot';
import type { Ride } from '@/api/records/ride';
import { readDay } from '@/core/days';
import { formatDate } from '@/i18n/dates';
import type { WithTranslation } from '@/i18n/types';
import { buildShortAvailabilityTime } from '@/screens/rides/deliveryInfos/buildShortAvailabilityTime';

type WithSlots = Pick<Offer, 'pickup_slot' | 'deposit_slot'>;

/** The agreed times once there is a carrier, line by line; until then the days on which the sender wants one. */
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

/** A pick-up without a day keeps its line, so that the delivery is not taken for it. */
export function getPickupAndDeliveryDatesWithSlots({
  offer,
  t,
}: { offer?: WithSlots } & WithTranslation<'rides'>): string[] {
  if (!offer) return [];
  const pickup = buildShortAvailability({ slot: offer.pickup_slot, t });
  return offer.deposit_slot?.date
    ? [pickup, buildShortAvailability({ slot: offer.deposit_slot, t })]
    : [pickup];
}

/** "05/03 Toute la journée" */
function buildShortAvailability({ slot, t }: { slot: OfferSlot | null } & WithTranslation<'rides'>): string {
  if (!slot?.date) return '';
  const { date, start_time: startTime, end_time: endTime } = slot;
  const time = buildShortAvailabilityTime({ slot: slot.slot, startTime, endTime, t });
  return `${formatDate(readDay(date), 'dd/MM')} ${time}`.trimEnd();
}
