import { type PagedQuery, PagedList } from '@/components/lists/PagedList';
import { GoToPublishRideScreenButton } from '@/components/navigation/GoToPublishRideScreenButton';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { useTheme } from '@/components/theme/useTheme';
import { useTranslation } from '@/i18n/useTranslation';
import { useInfiniteCurrentUserRides } from '@/queries/paged/useInfiniteCurrentUserRides';
import { useInfiniteRiderOffers } from '@/queries/paged/useInfiniteRiderOffers';
import { DELIVERY_PICTURE_MIN_HEIGHT, DeliveriesListItem } from './cards/DeliveriesListItem';
import { OwnRideCardSkeleton } from './cards/OwnRideCardSkeleton';
import { OWNED_RIDE_PICTURE_MIN_HEIGHT, OwnedRidesListItem } from './cards/OwnedRidesListItem';
import { FILTERS_TO_OFFER_STATES, FILTERS_TO_RIDE_STATES } from './rules/filters';
import { SearchableRidesListHeader } from './SearchableRidesListHeader';
import { useSearchableUserRelatedRides } from './SearchableUserRelatedRidesContext';

/** Another search or filter is another list. */
const OPTIONS = { gcTime: 0 };

export function OwnedRidesList() {
  const { debouncedQueryInput: search, selectedFilter } = useSearchableUserRelatedRides();
  const state = selectedFilter && FILTERS_TO_RIDE_STATES[selectedFilter];
  const query = useInfiniteCurrentUserRides({ search, state, options: OPTIONS });
  return (
    <PagedList
      {...useListProps()}
      query={useRefetchedWithSummary(query)}
      items="rides"
      renderItem={({ item }) => <OwnedRidesListItem ride={item} />}
      skeleton={<OwnRideCardSkeleton pictureMinHeight={OWNED_RIDE_PICTURE_MIN_HEIGHT} />}
    />
  );
}

export function DeliveriesList() {
  const { debouncedQueryInput: search, selectedFilter } = useSearchableUserRelatedRides();
  const state = selectedFilter && FILTERS_TO_OFFER_STATES[selectedFilter];
  const query = useInfiniteRiderOffers({ search, state, options: OPTIONS });
  return (
    <PagedList
      {...useListProps()}
      query={useRefetchedWithSummary(query)}
      items="offers"
      renderItem={({ item }) => (item.ride ? <DeliveriesListItem ride={item.ride} offer={item} /> : null)}
      skeleton={<OwnRideCardSkeleton pictureMinHeight={DELIVERY_PICTURE_MIN_HEIGHT} />}
    />
  );
}

function useListProps() {
  const { spacing } = useTheme();
  return {
    ListHeaderComponent: SearchableRidesListHeader,
    ListEmptyComponent: NoRide,
    contentContainerStyle: { paddingBottom: spacing.m },
  };
}

/** The counts on the chips follow the list when the user asks for it again. */
function useRefetchedWithSummary<Page>(query: PagedQuery<Page>): PagedQuery<Page> {
  const { summaryQuery } = useSearchableUserRelatedRides();
  return {
    ...query,
    isFetching: query.isFetching || summaryQuery.isFetching,
    refetch: (options) => {
      void summaryQuery.refetch();
      return query.refetch(options);
    },
  };
}

function NoRide() {
  const isOwner = useSearchableUserRelatedRides().userRelationToSearchableRides === 'owner';
  const { t } = useTranslation('rides', { keyPrefix: 'userRelatedRides.searchableUserRelatedRides' });
  return (
    <Box alignItems="center" padding="m" gap="m">
      <Text color="highlighted" textAlign="center">
        {t(isOwner ? 'rideOwner.noRide.title' : 'rider.noRide.title')}
      </Text>
      {isOwner && <GoToPublishRideScreenButton variant="contained" color="secondary" />}
    </Box>
  );
}
