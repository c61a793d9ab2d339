import { CHIP_MIN_HEIGHT } from '@/components/chips/Chip';
import { PagedList, type PagedQuery } from '@/components/lists/PagedList';
import { GoToPublishRideScreenButton } from '@/components/navigation/GoToPublishRideScreenButton';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { Skeleton } from '@/components/skeletons/Skeleton';
import { SkeletonContainer } from '@/components/skeletons/SkeletonContainer';
import { useTheme } from '@/components/theme/useTheme';
import { useTranslation } from '@/i18n/useTranslation';
import { useInfiniteCurrentUserRides } from '@/queries/paged/useInfiniteCurrentUserRides';
import { useInfiniteRiderOffers } from '@/queries/paged/useInfiniteRiderOffers';
import { DeliveriesListItem, DELIVERY_PICTURE_MIN_HEIGHT } from './cards/DeliveriesListItem';
import { OWNED_RIDE_PICTURE_MIN_HEIGHT, OwnedRidesListItem } from './cards/OwnedRidesListItem';
import { PICTURE_WIDTH, useOwnRideCardStyles } from './cards/OwnRideCard';
import { FILTERS_TO_OFFER_STATES, FILTERS_TO_RIDE_STATES } from './rules/filters';
import { SearchableRidesListHeader } from './SearchableRidesListHeader';
import { useSearchableUserRelatedRides } from './SearchableUserRelatedRidesContext';

/** Each search text and filter has its own cache entry: drop those that are no longer shown. */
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

/** Lets a refetch of the list also refetch the counts on the filters. */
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

/** Widths of the skeleton's lines, which are beside the photo. */
const INFOS_WIDTHS = ['35%', '40%', '50%', '50%', '35%'];

/** The skeleton of a card. */
function OwnRideCardSkeleton({ pictureMinHeight }: { pictureMinHeight: number }) {
  const { card } = useOwnRideCardStyles();
  const { spacing, textVariants, borderRadii } = useTheme();
  const lineHeight = textVariants.defaults.lineHeight;
  const titleTop = CHIP_MIN_HEIGHT + spacing.s;
  const bodyTop = titleTop + textVariants.heading3.lineHeight + spacing.sToM;
  const bodyHeight = Math.max(INFOS_WIDTHS.length * (lineHeight + spacing.s) - spacing.s, pictureMinHeight);

  return (
    <Box style={card}>
      <SkeletonContainer width="100%" height={bodyTop + bodyHeight}>
        <Skeleton.Text variant="defaults" y={(CHIP_MIN_HEIGHT - lineHeight) / 2} width="30%" />
        <Skeleton.Text variant="heading3" y={titleTop} width="50%" />
        {INFOS_WIDTHS.map((width, index) => (
          <Skeleton.Text
            key={`line-${index}`}
            variant="defaults"
            y={bodyTop + index * (lineHeight + spacing.s)}
            width={width}
          />
        ))}
        <Skeleton.Rect
          x="100%"
          y={bodyTop}
          width={PICTURE_WIDTH}
          height={bodyHeight}
          rx={borderRadii.s}
          transform={[{ translateX: -PICTURE_WIDTH }]}
        />
      </SkeletonContainer>
    </Box>
  );
}
