import type { RouteOf } from '@/app/routes';
import { useInfiniteSearchRides } from '@/queries/ridesSearch/useInfiniteSearchRides';
import { useCurrentUser } from '@/session/useCurrentUser';
import { useRoute } from '@react-navigation/native';
import { useWatch } from 'react-hook-form';
import { MAIN_QUERIES_SCHEMA } from '@/queries/ridesSearch/criteria/locations';

/** How many rides the criteria on screen would give; nothing is asked while they are incomplete. */
export function useRidesCount() {
  const { currentUser } = useCurrentUser();
  const { filtersQueries } = useRoute<RouteOf<'RidesSearchMainQueriesModal'>>().params;
  const { data: mainQueries } = MAIN_QUERIES_SCHEMA.safeParse(useWatch());
  const { data, isLoading, error, refetch } = useInfiniteSearchRides({
    role: currentUser?.role,
    filtersQueries,
    mainQueries,
    options: { enabled: mainQueries !== undefined },
  });
  return { ridesCount: data?.pages[0]?.meta.total_count, isLoading, error, refetch };
}
