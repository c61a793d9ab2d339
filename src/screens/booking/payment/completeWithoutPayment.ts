import { apiClient } from '@/api/apiClient';
import { defaultErrorKey, getErrorFromResponse } from '@/api/getErrorFromResponse';
import type { Offer } from '@/api/records/offer';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { queryRideOffer } from '@/queries/useRideOffer';

/** Books an offer that costs nothing more. */
export async function completeWithoutPayment({
  rideId,
  offerId,
  t,
}: { rideId: number; offerId: number } & WithTranslation): Promise<Offer> {
  log('completeWithoutPayment', 'Attempting to complete ride without payment...');
  const ids = { rideId, offerId };
  const response = await apiClient.endpoints.checkout.completeRideWithoutPayment(ids).catch(() => null);
  if (!response?.ok) {
    // The answer may have been lost after the booking.
    const offer = await queryRideOffer({ ...ids, t });
    if (offer.state === 'accepted') return offer;
    throw response ? getErrorFromResponse(response, t) : new Error(t(defaultErrorKey, { ns: 'commons' }));
  }
  log('completeWithoutPayment', 'Successfully completed ride without payment.');
  return response.data;
}
