import { apiClient } from '@/api/apiClient';
import type { CancellationContestationAction } from '@/api/enumerations/cancellations';
import type { Offer } from '@/api/records/offer';
import type { OfferCancellation } from '@/api/records/offerCancellation';
import { unwrap } from '@/api/unwrap';
import { makeSure } from '@/api/makeSure';
import { useServerAction } from '@/components/actions/useServerAction';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { invalidate } from '@/queries/invalidate';
import { QUERIES_INVALIDATORS } from '@/queries/invalidators';
import { queryRideOffer, USE_RIDE_OFFER_QUERY_KEY } from '@/queries/useRideOffer';

interface AnsweredCancellation {
  offer: Pick<Offer, 'id' | 'ride_id'>;
  cancellation: Pick<OfferCancellation, 'id'>;
}

/** Both answers share one action, so that both buttons are blocked while an answer is being sent. */
export function useCancellationContestation({ offer, cancellation }: AnsweredCancellation) {
  const { t } = useTranslation();
  const ids = { rideId: offer.ride_id, offerId: offer.id };
  return useServerAction({
    action: (action: CancellationContestationAction) =>
      cancellationContestationMutation({ ...ids, offerCancellationId: cancellation.id, action, t }),
    onDone: async () => {
      QUERIES_INVALIDATORS.offers.invalidateOffer(ids);
      // Keep the buttons blocked until the offer says that the cancellation is answered.
      await invalidate(USE_RIDE_OFFER_QUERY_KEY, ids);
    },
  });
}

interface Answer extends WithTranslation {
  rideId: number;
  offerId: number;
  offerCancellationId: number;
  action: CancellationContestationAction;
}

const ANSWERED_STATES = { validate: 'validated', contest: 'waiting_moderation' } as const;

async function cancellationContestationMutation({ t, ...answer }: Answer): Promise<void> {
  await makeSure({
    send: async () => unwrap(await apiClient.endpoints.rides.cancellationContestationAction(answer), t),
    isDone: async () => {
      const { cancellation } = await queryRideOffer({ ...answer, t });
      return cancellation?.state === ANSWERED_STATES[answer.action];
    },
  });
}
