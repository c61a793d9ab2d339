import type { OfferState } from '../enumerations/offers';
import type { Offer } from '../records/offer';
import type { OffersSummary } from '../records/summaries';
import { request } from '../transport/request';
import type { ClientContext, PageArguments, RequestOptions } from '../transport/types';

export const createOffersEndpoints = (context: ClientContext) => ({
  getPaginatedOffers: (
    {
      page,
      perPage,
      search,
      state,
    }: PageArguments & { search?: string; state?: OfferState | readonly OfferState[] },
    options?: RequestOptions,
  ) =>
    request<{ offers: Offer[]; total_count: number }>({
      ...context,
      method: 'GET',
      url: '/offers/rider',
      payload: { page, per_page: perPage, search, state: state || undefined },
      options,
    }),

  getOffersSummary: (search?: string, options?: RequestOptions) =>
    request<OffersSummary>({
      ...context,
      method: 'GET',
      url: '/offers/summary',
      payload: { search },
      options,
    }),
});
