import { apiClient } from '@/api/apiClient';
import type { Offer } from '@/api/records/offer';
import { unwrap } from '@/api/unwrap';
import type { WithTranslation } from '@/i18n/types';
import { createRead } from './createRead';

interface OfferArguments {
  rideId: number;
  offerId: number;
}

export const USE_RIDE_OFFER_QUERY_KEY = 'USE_RIDE_OFFER';

export async function queryRideOffer({
  rideId,
  offerId,
  t,
}: OfferArguments & WithTranslation): Promise<Offer> {
  return unwrap(await apiClient.endpoints.rides.getRideOffer({ rideId, offerId }), t);
}

export const useRideOffer = createRead(USE_RIDE_OFFER_QUERY_KEY, queryRideOffer);
