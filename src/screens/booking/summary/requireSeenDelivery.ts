import type { Offer } from '@/api/records/offer';
import type { OfferSlot } from '@/api/records/offerSlot';
import type { WithTranslation } from '@/i18n/types';
import { requireSeen } from '@/queries/requireSeen';
import { queryRideDeliveryInfos, USE_RIDE_DELIVERY_INFOS_QUERY_KEY } from '@/queries/useRideDeliveryInfos';
import { queryRideOffer, USE_RIDE_OFFER_QUERY_KEY } from '@/queries/useRideOffer';
import type { BookingRecords } from '../BookRideStackContext';

const ADDRESSES = [
  'from_address',
  'from_postal_code',
  'from_city',
  'to_address',
  'to_postal_code',
  'to_city',
] as const;

const getTime = (slot: OfferSlot | null) => slot && [slot.date.slice(0, 10), slot.slot];

/** Throws if another device has changed where or when the parcel is picked up or delivered since the owner saw it. */
export async function requireSeenDelivery({
  offer,
  deliveryInfos,
  t,
}: Pick<BookingRecords, 'deliveryInfos'> & { offer: Offer } & WithTranslation): Promise<void> {
  const ids = { rideId: offer.ride_id, offerId: offer.id };
  const getMessage = () => t('book.steps.summary.deliveryChanged', { ns: 'rides' });
  await Promise.all([
    requireSeen({
      seen: offer,
      queryKey: [USE_RIDE_OFFER_QUERY_KEY, ids],
      query: () => queryRideOffer({ ...ids, t }),
      getTerms: (current) => [getTime(current.pickup_slot), getTime(current.deposit_slot)],
      getMessage,
    }),
    requireSeen({
      seen: deliveryInfos,
      queryKey: [USE_RIDE_DELIVERY_INFOS_QUERY_KEY, { rideId: ids.rideId }],
      query: () => queryRideDeliveryInfos({ ...ids, t }),
      getTerms: (current) => ADDRESSES.map((name) => current?.[name]),
      getMessage,
    }),
  ]);
}
