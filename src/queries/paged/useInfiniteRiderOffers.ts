import { apiClient } from '@/api/apiClient';
import type { OfferState } from '@/api/enumerations/offers';
import { unwrap } from '@/api/unwrap';
import { log } from '@/core/log';
import { createPagedRead, type PageArguments } from './createPagedRead';

interface OffersArguments {
  search?: string;
  state?: OfferState | readonly OfferState[];
}

export const USE_INFINITE_OFFERS_QUERY_KEY = 'USE_INFINITE_OFFERS';
export const USE_INFINITE_OFFERS_PER_PAGE = 20;

export async function queryPaginatedOffers({ search, state, page, t }: OffersArguments & PageArguments) {
  log('queryPaginatedOffers', 'Fetching paginated offers...', { search, state, page });
  const response = await apiClient.endpoints.offers.getPaginatedOffers({
    page,
    perPage: USE_INFINITE_OFFERS_PER_PAGE,
    search,
    state,
  });
  const data = unwrap(response, t);
  log('queryPaginatedOffers', 'Received paginated offers. Page:', page);
  return data;
}

export const useInfiniteRiderOffers = createPagedRead(
  USE_INFINITE_OFFERS_QUERY_KEY,
  queryPaginatedOffers,
  ({ total_count }) => total_count / USE_INFINITE_OFFERS_PER_PAGE,
);
