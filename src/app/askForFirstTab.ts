import { applicationStore } from '@/core/applicationStore';
import { getTranslate } from '@/i18n/translate';
import { incomingLinks } from '@/platform/links';
import { getCurrentUserRidesQuery } from '@/queries/paged/useInfiniteCurrentUserRides';
import { queryClient } from '@/queries/queryClient';
import { getSearchRidesQuery } from '@/queries/ridesSearch/useInfiniteSearchRides';
import { getInitialConnectedBottomTabRouteName } from '@/session/userRelation';
import type { QueryKey } from '@tanstack/react-query';

/** In milliseconds, from the first script to the first tab. */
const LONGEST_START = 15_000;

/** Asks for the list of the tab on which the app opens, long before the tab is drawn: the device knows who it is for. */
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

/** The tab takes the first answer as its own, and asks for all later ones. */
function keepFirstAnswer<Query extends { queryKey: QueryKey }>(query: Query): Query {
  queryClient.setQueryDefaults(query.queryKey, {
    staleTime: ({ state }) => (state.dataUpdateCount === 1 ? LONGEST_START : 0),
    gcTime: LONGEST_START,
  });
  return query;
}
