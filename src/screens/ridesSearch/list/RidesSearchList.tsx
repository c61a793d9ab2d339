import type { Ride } from '@/api/records/ride';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { PagedList } from '@/components/lists/PagedList';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { logRideEvent } from '@/components/rides/logRideEvent';
import { RidesSearchListItem } from '@/components/rides/RidesSearchListItem';
import { useTheme } from '@/components/theme/useTheme';
import { AnalyticsEventType } from '@/core/analytics';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavigation } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, useState } from 'react';
import { useRidesSearchDataContext } from '../results/RidesSearchDataContext';
import { useRidesSearchStore } from '../store/useRidesSearchStore';
import { ListContentItemSkeleton } from './ListContentItemSkeleton';
import { RidesSearchListHeader } from './RidesSearchListHeader';
import { ListStickySaveSearchButton, type SaveSearchControl, useSaveSearchButton } from './SaveSearchButtons';
import { SheetScrollView } from './SheetScrollView';
import { RIDES_SEARCH_LIST_PADDING_TOP } from './snapPoints';

/** The list counts as scrolled beyond this offset, in points. */
const SHORTEST_SCROLL = 10;

export function RidesSearchList({ save }: { save: SaveSearchControl }) {
  const { spacing } = useTheme();
  const list = useRef<FlashListRef<Ride>>(null);
  const isListExpanded = useRidesSearchStore((state) => state.isListExpanded);
  const { mainQueries, filtersQueries, selectedQuickFilter, query } = useRidesSearchDataContext();

  const [hasScrolled, setHasScrolled] = useState(false);
  const saveButton = useSaveSearchButton(hasScrolled);

  const returnToTop = () => list.current?.scrollToOffset({ offset: 0, animated: false });
  useEffect(() => {
    if (!isListExpanded) returnToTop();
  }, [isListExpanded]);
  // Scroll to the top of the list at each new search.
  useEffect(() => returnToTop(), [mainQueries, filtersQueries, selectedQuickFilter]);

  return (
    <>
      <PagedList
        ref={list}
        query={query}
        items="rides"
        renderItem={({ item }) => <RidesSearchListRow ride={item} />}
        renderScrollComponent={SheetScrollView}
        ListHeaderComponent={<RidesSearchListHeader save={save} saveButton={saveButton} />}
        ListEmptyComponent={NoRideFound}
        skeleton={<ListContentItemSkeleton />}
        // `TotalRidesCount` shows the error, because it is also visible while the list is collapsed.
        failed={null}
        contentContainerStyle={{
          paddingTop: spacing[RIDES_SEARCH_LIST_PADDING_TOP],
          // Leave room below the rides for the buttons over the list, which would cover the last ride.
          paddingBottom: 2 * spacing.xl,
        }}
        onScroll={({ nativeEvent }) => setHasScrolled(nativeEvent.contentOffset.y > SHORTEST_SCROLL)}
      />
      <ListStickySaveSearchButton isShown={saveButton === 'sticky'} {...save} />
    </>
  );
}

function RidesSearchListRow({ ride }: { ride: Ride }) {
  const navigation = useNavigation();
  const isListExpanded = useRidesSearchStore((state) => state.isListExpanded);

  const openRide = () => {
    logRideEvent(AnalyticsEventType.RideClick, ride);
    navigation.navigate('Ride', { rideId: ride.id });
  };

  return (
    <PressableHighlight
      // Disable the cards while the list is collapsed, because they are below the edge of the screen.
      disabled={!isListExpanded}
      aria-hidden={!isListExpanded}
      borderRadius="sToM"
      marginHorizontal="m"
      marginBottom="m"
      onPress={openRide}
    >
      <RidesSearchListItem ride={ride} />
    </PressableHighlight>
  );
}

function NoRideFound() {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'defaultContent.noRideFound' });
  return (
    <Box alignItems="center" padding="m">
      <Text variant="heading3" color="highlighted" textAlign="center" marginBottom="s">
        {t('title')}
      </Text>
      <Text textAlign="center">{t('content')}</Text>
    </Box>
  );
}
