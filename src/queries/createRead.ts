import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { type QueryKey, skipToken, useQuery, type UseQueryOptions } from '@tanstack/react-query';
import type { Expected, QueryOptions } from './queryOptions';

/** `placeholderData` is what to show until the read has loaded. */
type ReadOptions<Data> = QueryOptions & Pick<UseQueryOptions<Data>, 'placeholderData'>;

/**
 * Creates the hook of a cached read, such as `useRide({ rideId, options })`. All ids are part of its query key. While one
 * is missing, nothing is fetched.
 */
export function createRead<Ids extends object, Data>(
  key: string,
  query: (args: Ids & WithTranslation) => Promise<Data>,
) {
  return function useRead({ options, ...rest }: Expected<Ids> & { options?: ReadOptions<Data> }) {
    const { t } = useTranslation();
    const ids = rest as Ids;
    const queryKey: QueryKey = [key, ids];
    return useQuery({
      queryKey,
      queryFn: Object.values(ids).every(Boolean) ? () => query({ ...ids, t }) : skipToken,
      ...options,
    });
  };
}
