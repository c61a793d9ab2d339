import { apiClient } from '@/api/apiClient';
import type { Offer } from '@/api/records/offer';
import { unwrap } from '@/api/unwrap';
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
  const bookedOffer = await sendOnce({
    name: `booking of offer ${offerId}`,
    send: async () => unwrap(await apiClient.endpoints.checkout.completeRideWithoutPayment(ids), t),
    findResult: async () => {
      const offer = await queryRideOffer({ ...ids, t });
      return offer.state === 'accepted' ? offer : undefined;
    },
  });
  log('completeWithoutPayment', 'Successfully completed ride without payment.');
  return bookedOffer;
}
