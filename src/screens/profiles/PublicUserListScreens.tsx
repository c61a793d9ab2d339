import type { RouteOf } from '@/app/routes';
import { PagedList, type PagedListProps } from '@/components/lists/PagedList';
import { ScreenHeader } from '@/components/page/ScreenHeader';
import { ScreenHeaderTitle } from '@/components/page/ScreenHeaderTitle';
import { useFetchStateElements } from '@/components/page/useFetchStateElements';
import { Box } from '@/components/primitives/Box';
import { useTheme } from '@/components/theme/useTheme';
import { useTranslation } from '@/i18n/useTranslation';
import { useMergedStatesFromFetchers } from '@/queries/mergedFetchStates';
import type { ListField } from '@/queries/paged/pages';
import { usePublicProfile } from '@/queries/usePublicProfile';
import { useRoute } from '@react-navigation/native';
import type { InfiniteData, UseInfiniteQueryResult } from '@tanstack/react-query';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RoutesItem } from '../routes/card/RoutesItem';
import { useInfiniteUserRatings } from '@/queries/paged/useInfiniteUserRatings';
import { useInfiniteUserRides } from '@/queries/paged/useInfiniteUserRides';
import { useInfiniteUserRoutes } from '@/queries/paged/useInfiniteUserRoutes';
import { RatingsListItem } from './RatingsListItem';
import { UserRideItem } from './UserRideItem';

/** Do not cache the lists: the profile screen below uses the same queries and keeps their data while it is open. */
const OPTIONS = { gcTime: 0 };

export function PublicUserRatingsScreen() {
  const { userId } = useRoute<RouteOf<'PublicUserRatings'>>().params;
  return (
    <PublicUserList
      userId={userId}
      title="publicUserRatings.screenHeaderTitle"
      query={useInfiniteUserRatings({ userId, options: OPTIONS })}
      items="ratings"
      renderItem={({ item }) => <RatingsListItem rating={item} marginHorizontal="sToM" marginBottom="s" />}
    />
  );
}

export function PublicUserRidesScreen() {
  const { userId } = useRoute<RouteOf<'PublicUserRides'>>().params;
  return (
    <PublicUserList
      userId={userId}
      title="publicUserRides.screenHeaderTitle"
      query={useInfiniteUserRides({ userId, options: OPTIONS })}
      items="rides"
      renderItem={({ item }) => <UserRideItem ride={item} marginHorizontal="sToM" marginBottom="s" />}
    />
  );
}

export function PublicUserRoutesScreen() {
  const { userId } = useRoute<RouteOf<'PublicUserRoutes'>>().params;
  return (
    <PublicUserList
      userId={userId}
      title="publicUserRoutes.screenHeaderTitle"
      query={useInfiniteUserRoutes({ userId, options: OPTIONS })}
      items="routes"
      renderItem={({ item }) => <RoutesItem route={item} marginHorizontal="sToM" marginBottom="s" />}
    />
  );
}

interface PublicUserListProps<Page, Field extends ListField<Page>> extends Pick<
  PagedListProps<Page, Field>,
  'items' | 'renderItem'
> {
  userId: number;
  title: `publicUser${'Ratings' | 'Rides' | 'Routes'}.screenHeaderTitle`;
  query: UseInfiniteQueryResult<InfiniteData<Page>>;
}

/** The full list of which the profile shows the first items. */
function PublicUserList<Page, Field extends ListField<Page>>({
  userId,
  title,
  query,
  ...list
}: PublicUserListProps<Page, Field>) {
  const { t } = useTranslation('profile');
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const profile = usePublicProfile({ userId, options: OPTIONS });
  const firstName = profile.data?.user.firstname;
  const fetchState = useFetchStateElements(useMergedStatesFromFetchers({ queries: [profile, query] }));

  return (
    <Box flex={1} backgroundColor="background">
      <ScreenHeader
        showGoBackTouchable
        label={
          <ScreenHeaderTitle animated variant="heading2">
            {firstName && t(title, { firstName })}
          </ScreenHeaderTitle>
        }
      />
      {profile.data && query.data ? (
        <PagedList
          query={query}
          ListEmptyComponent={<></>}
          contentContainerStyle={{ paddingTop: spacing.m, paddingBottom: spacing.s + bottom }}
          {...list}
        />
      ) : (
        fetchState
      )}
    </Box>
  );
}
