import { apiClient } from '@/api/apiClient';
import type { CancellationReason } from '@/api/records/offerCancellation';
import { unwrap } from '@/api/unwrap';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { createRead } from './createRead';

interface OfferArguments {
  rideId: number;
  offerId: number;
}

export const GET_CANCELLATION_REASONS_KEY = 'GET_CANCELLATION_REASONS_KEY';

export async function queryCancellationReasons({
  t,
  ...ids
}: OfferArguments & WithTranslation): Promise<CancellationReason[]> {
  log('queryCancellationReasons', 'Fetching cancellation reasons...');
  const data = unwrap(await apiClient.endpoints.rides.getCancellationReasons(ids), t);
  log('queryCancellationReasons', 'Received cancellation reasons.');
  return data.reasons_available;
}

/** The reasons for which the user may cancel a booked delivery, with the cost of each. */
export const useCancellationReasons = createRead(GET_CANCELLATION_REASONS_KEY, queryCancellationReasons);
