import { apiClient } from '@/api/apiClient';
import { defaultErrorKey, getErrorFromResponse } from '@/api/getErrorFromResponse';
import type { Offer } from '@/api/records/offer';
import { sendOnce } from '@/components/actions/sendOnce';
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
  let bookedOffer: Offer | undefined;
  await sendOnce({
    name: `booking of offer ${offerId}`,
    send: async () => {
      const response = await apiClient.endpoints.checkout.completeRideWithoutPayment(ids);
      if (!response.ok) throw getErrorFromResponse(response, t);
      bookedOffer = response.data;
    },
    hasArrived: async () => {
      const offer = await queryRideOffer({ ...ids, t });
      if (offer.state === 'accepted') bookedOffer = offer;
      return bookedOffer !== undefined;
    },
  });
  if (!bookedOffer) throw new Error(t(defaultErrorKey, { ns: 'commons' }));
  log('completeWithoutPayment', 'Successfully completed ride without payment.');
  return bookedOffer;
}
