import { apiClient } from '@/api/apiClient';
import type { LatestOrderWithNoRating } from '@/api/records/rideRating';
import { unwrap } from '@/api/unwrap';
import { log } from '@/core/log';
import type { Translate } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import type { WithQueryOptions } from '@/queries/queryOptions';
import { useQuery } from '@tanstack/react-query';

export const USE_LATEST_ORDER_WITH_NO_RATING_QUERY_KEY = 'USE_LATEST_ORDER_WITH_NO_RATING_QUERY_KEY';

export async function queryLatestOrderWithNoRating(t: Translate): Promise<LatestOrderWithNoRating> {
  log('queryLatestOrderWithNoRating', 'Fetching latest order with no rating...');
  const order = unwrap(await apiClient.endpoints.profile.getLatestCompletedOrderWithNoRating(), t);
  log('queryLatestOrderWithNoRating', 'Received latest order with no rating.');
  return order;
}

/** Asks the server only once after each start of the app or sign-in: a later answer would change an open review. */
export function useLatestOrderWithNoRating({ options }: WithQueryOptions = {}) {
  const { t } = useTranslation('profile');
  return useQuery({
    queryKey: [USE_LATEST_ORDER_WITH_NO_RATING_QUERY_KEY],
    // A failed read counts as "nothing to review": the prompt can wait until the next start.
    queryFn: () => queryLatestOrderWithNoRating(t).catch((): LatestOrderWithNoRating => ({})),
    staleTime: 'static',
    gcTime: Infinity,
    ...options,
  });
}
