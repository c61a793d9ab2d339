import { apiClient } from '@/api/apiClient';
import type { Offer } from '@/api/records/offer';
import { unwrap } from '@/api/unwrap';
import { sendOnce } from '@/api/sendOnce';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { queryRideOffer } from '@/queries/useRideOffer';
import { requireSeenAmounts } from './charge';

/** Books an offer that is paid already or free. */
export async function completeWithoutPayment({
  rideId,
  offer,
  t,
}: { rideId: number; offer: Offer } & WithTranslation): Promise<Offer> {
  log('completeWithoutPayment', 'Attempting to complete ride without payment...');
  await requireSeenAmounts({ rideId, offer, t });
  const ids = { rideId, offerId: offer.id };
  const bookedOffer = await sendOnce({
    name: `booking of offer ${offer.id}`,
    send: async () => unwrap(await apiClient.endpoints.checkout.completeRideWithoutPayment(ids), t),
    findResult: async () => {
      const current = await queryRideOffer({ ...ids, t });
      return current.state === 'accepted' ? current : undefined;
    },
  });
  log('completeWithoutPayment', 'Successfully completed ride without payment.');
  return bookedOffer;
}
