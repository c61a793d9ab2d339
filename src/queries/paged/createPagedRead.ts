import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { type QueryKey, useInfiniteQuery } from '@tanstack/react-query';
import type { WithPagedQueryOptions } from '../queryOptions';
import { getNextPage } from './pages';

/** The arguments of a query function for one page, beside the filters of its list. */
export interface PageArguments extends WithTranslation {
  page: number;
}

/**
 * Creates the hook of a cached list in pages, such as `useInfiniteRoutes({ state, options })`. All filters are part of its
 * query key. Where all are optional, the hook also runs without arguments.
 */
export function createPagedRead<Filters extends object, Page>(
  key: string,
  query: (args: Filters & PageArguments) => Promise<Page>,
  countPages: (lastPage: Page) => number,
) {
  type Arguments = Filters & WithPagedQueryOptions;
  return function usePagedRead(...[args]: Partial<Filters> extends Filters ? [Arguments?] : [Arguments]) {
    const { options, ...rest } = args ?? ({} as Arguments);
    const { t } = useTranslation();
    const filters = rest as unknown as Filters;
    const queryKey: QueryKey = [key, filters];
    return useInfiniteQuery({
      queryKey,
      queryFn: ({ pageParam }) => query({ ...filters, page: pageParam, t }),
      initialPageParam: 1,
      getNextPageParam: (lastPage, pages) => getNextPage(pages, countPages(lastPage)),
      ...options,
    });
  };
}
