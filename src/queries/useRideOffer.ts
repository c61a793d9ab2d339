import { apiClient } from '@/api/apiClient';
import type { Offer } from '@/api/records/offer';
import { unwrap } from '@/api/unwrap';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { skipToken, useQuery } from '@tanstack/react-query';
import type { Expected, WithQueryOptions } from './queryOptions';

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

export function useRideOffer({ rideId, offerId, options }: Expected<OfferArguments> & WithQueryOptions) {
  const { t } = useTranslation();
  return useQuery({
    queryKey: [USE_RIDE_OFFER_QUERY_KEY, { rideId, offerId }],
    queryFn: rideId == null || offerId == null ? skipToken : () => queryRideOffer({ rideId, offerId, t }),
    ...options,
  });
}
