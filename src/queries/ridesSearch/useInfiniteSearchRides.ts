import { apiClient } from '@/api/apiClient';
import { unwrap } from '@/api/unwrap';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { type InfiniteData, infiniteQueryOptions, useInfiniteQuery } from '@tanstack/react-query';
import { getNextPage } from '../paged/pages';
import { queryClient } from '../queryClient';
import type { PagedQueryOptions } from '../queryOptions';
import {
  type RidesSearchForm,
  transformRidesSearchFormToSearchRidesData,
} from './transformRidesSearchFormToSearchRidesData';

export const USE_INFINITE_SEARCH_RIDES_QUERY_KEY = 'USE_INFINITE_SEARCH_RIDES';
/** Searches on saved routes have their own key, because a change of a route invalidates them. */
export const USE_INFINITE_ROUTES_SEARCH_RIDES_ROUTES_QUERY_KEY = 'USE_INFINITE_ROUTES_SEARCH_RIDES';
export const USE_INFINITE_SEARCH_RIDES_PER_PAGE = 150;

export async function queryPaginatedSearchRides({
  page,
  t,
  ...form
}: RidesSearchForm & { page: number } & WithTranslation) {
  log('queryPaginatedSearchRides', `Searching rides... Page: ${page}.`);
  const response = await apiClient.endpoints.rides.paginateSearchRides(
    transformRidesSearchFormToSearchRidesData({ ...form, page, perPage: USE_INFINITE_SEARCH_RIDES_PER_PAGE }),
  );
  const data = unwrap(response, t);
  log('queryPaginatedSearchRides', 'Received rides.');
  return data;
}

export type SearchPages = InfiniteData<Awaited<ReturnType<typeof queryPaginatedSearchRides>>, number>;

interface SearchArguments extends RidesSearchForm {
  isMap?: boolean;
}

function getSearchKey(search: SearchArguments) {
  return [
    search.routesIds?.length || search.selectedQuickFilter?.id === 'userRoutes'
      ? USE_INFINITE_ROUTES_SEARCH_RIDES_ROUTES_QUERY_KEY
      : USE_INFINITE_SEARCH_RIDES_QUERY_KEY,
    search,
  ];
}

/** Refetches a mounted search, in the list and in every area of the map. A running request is not repeated. */
export const refetchSearchRides = (search: RidesSearchForm) =>
  queryClient.refetchQueries({ queryKey: getSearchKey(search), type: 'active' }, { cancelRefetch: false });

export const getSearchRidesQuery = ({ isMap, t, ...form }: SearchArguments & WithTranslation) =>
  infiniteQueryOptions({
    queryKey: getSearchKey({ ...form, isMap }),
    queryFn: ({ pageParam }) => queryPaginatedSearchRides({ ...form, page: pageParam, t }),
    initialPageParam: 1,
    getNextPageParam: ({ meta }, pages) => getNextPage(pages, meta?.total_pages ?? 0),
  });

export interface SearchQueryOptions extends PagedQueryOptions {
  /** Selects from the cached pages. */
  select?: (data: SearchPages) => SearchPages;
  refetchOnMount?: boolean;
}

export function useInfiniteSearchRides({
  isMap,
  options,
  ...form
}: SearchArguments & { options?: SearchQueryOptions }) {
  const { t } = useTranslation();
  return useInfiniteQuery({
    ...getSearchRidesQuery({ ...form, isMap, t }),
    // The criteria modals have loaded these rides to count them: show them until the search has loaded.
    placeholderData: () =>
      form.selectedQuickFilter?.id === 'seeAll'
        ? queryClient.getQueryData<SearchPages>(
            getSearchKey({ ...form, selectedQuickFilter: undefined, isMap }),
          )
        : undefined,
    ...options,
  });
}
