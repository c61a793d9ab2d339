import type { OfferState } from '../enumerations/offers';
import type { Offer } from '../records/offer';
import type { OffersSummary } from '../records/summaries';
import { defineEndpoints } from '../transport/defineEndpoints';
import type { PageArguments, RequestOptions } from '../transport/types';

export const createOffersEndpoints = defineEndpoints(({ get }) => ({
  getPaginatedOffers: (
    {
      page,
      perPage,
      search,
      state,
    }: PageArguments & { search?: string; state?: OfferState | readonly OfferState[] },
    options?: RequestOptions,
  ) =>
    get<{ offers: Offer[]; total_count: number }>('/offers/rider', {
      payload: { page, per_page: perPage, search, state: state || undefined },
      options,
    }),

  getOffersSummary: (search?: string, options?: RequestOptions) =>
    get<OffersSummary>('/offers/summary', { payload: { search }, options }),
}));
