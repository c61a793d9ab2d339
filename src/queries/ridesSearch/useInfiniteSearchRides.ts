import { apiClient } from '@/api/apiClient';
import { unwrap } from '@/api/unwrap';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import {
  type InfiniteData,
  infiniteQueryOptions,
  useInfiniteQuery,
  useQueryClient,
} from '@tanstack/react-query';
import { getNextPage } from '../paged/pages';
import type { WithPagedQueryOptions } from '../queryOptions';
import {
  type RidesSearchForm,
  transformRidesSearchFormToSearchRidesData,
} from './transformRidesSearchFormToSearchRidesData';

export const USE_INFINITE_SEARCH_RIDES_QUERY_KEY = 'USE_INFINITE_SEARCH_RIDES';
/** The search on saved routes is a family of its own: it changes with the routes. */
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

type SearchPages = InfiniteData<Awaited<ReturnType<typeof queryPaginatedSearchRides>>, number>;

function getSearchKey(search: RidesSearchForm & { isMap?: boolean }) {
  return [
    search.routesIds?.length || search.selectedQuickFilter?.id === 'userRoutes'
      ? USE_INFINITE_ROUTES_SEARCH_RIDES_ROUTES_QUERY_KEY
      : USE_INFINITE_SEARCH_RIDES_QUERY_KEY,
    search,
  ];
}

interface SearchArguments extends RidesSearchForm {
  isMap?: boolean;
}

export const getSearchRidesQuery = ({ isMap, t, ...form }: SearchArguments & WithTranslation) =>
  infiniteQueryOptions({
    queryKey: getSearchKey({ ...form, isMap }),
    queryFn: ({ pageParam }) => queryPaginatedSearchRides({ ...form, page: pageParam, t }),
    initialPageParam: 1,
    getNextPageParam: ({ meta }, pages) => getNextPage(pages, meta?.total_pages ?? 0),
  });

export function useInfiniteSearchRides({ isMap, options, ...form }: SearchArguments & WithPagedQueryOptions) {
  const { t } = useTranslation();
  const cache = useQueryClient();
  return useInfiniteQuery({
    ...getSearchRidesQuery({ ...form, isMap, t }),
    // Whoever chose the criteria was shown how many rides they give: that answer stands until the search has its own.
    placeholderData: () =>
      form.selectedQuickFilter?.id === 'seeAll'
        ? cache.getQueryData<SearchPages>(getSearchKey({ ...form, selectedQuickFilter: undefined, isMap }))
        : undefined,
    ...options,
  });
}
