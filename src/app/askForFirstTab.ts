import { applicationStore } from '@/core/applicationStore';
import { getTranslate } from '@/i18n/translate';
import { incomingLinks } from '@/platform/links';
import { getCurrentUserRidesQuery } from '@/queries/paged/useInfiniteCurrentUserRides';
import { queryClient } from '@/queries/queryClient';
import { getSearchRidesQuery } from '@/queries/ridesSearch/useInfiniteSearchRides';
import { getInitialConnectedBottomTabRouteName } from '@/session/userRelation';
import type { QueryKey } from '@tanstack/react-query';

/** The longest time between this request and the first render of the tab, in milliseconds. */
const LONGEST_START = 15_000;

/** Prefetches the list of the initial tab before the tab renders. The stored profile says which tab that is. */
export async function askForFirstTab(): Promise<void> {
  const { secrets, profile, showWelcomeScreen } = applicationStore.getState();
  const isRegistered = profile?.sign_up_finished && profile.phone_verified;
  if (!secrets || !isRegistered || showWelcomeScreen || (await incomingLinks.isLedElsewhere())) return;

  const { role, customer_role: customerRole } = profile;
  const t = getTranslate('commons', '');
  if (getInitialConnectedBottomTabRouteName({ role, customerRole }) === 'UserRelatedRides')
    await queryClient.prefetchInfiniteQuery(keepFirstAnswer(getCurrentUserRidesQuery({ search: '', t })));
  else
    await queryClient.prefetchInfiniteQuery(
      keepFirstAnswer(getSearchRidesQuery({ selectedQuickFilter: { id: 'seeAll' }, role, t })),
    );
}

/** Keeps the prefetched data fresh until the tab mounts. Later data is stale at once, as usual. */
function keepFirstAnswer<Query extends { queryKey: QueryKey }>(query: Query): Query {
  queryClient.setQueryDefaults(query.queryKey, {
    staleTime: ({ state }) => (state.dataUpdateCount === 1 ? LONGEST_START : 0),
    gcTime: LONGEST_START,
  });
  return query;
}
