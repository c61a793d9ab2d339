import type { Ride } from '@/api/records/ride';
import { PagedList } from '@/components/lists/PagedList';
import { useTheme } from '@/components/theme/useTheme';
import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { useRidesSearchDataContext } from '../results/RidesSearchDataContext';
import { useRidesSearchStore } from '../store/useRidesSearchStore';
import { ListContentItemSkeleton } from './ListContentItemSkeleton';
import { NoRideFound } from './NoRideFound';
import { RidesSearchListHeader } from './RidesSearchListHeader';
import { RidesSearchListRow } from './RidesSearchListRow';
import { SheetScrollView } from './SheetScrollView';
import { RIDES_SEARCH_LIST_PADDING_TOP } from './snapPoints';

export function RidesSearchList() {
  const { spacing } = useTheme();
  const list = useRef<FlashListRef<Ride>>(null);
  const isListExpanded = useRidesSearchStore((state) => state.isListExpanded);
  const { mainQueries, filtersQueries, selectedQuickFilter, query } = useRidesSearchDataContext();

  const returnToTop = () => list.current?.scrollToOffset({ offset: 0, animated: false });
  useEffect(() => {
    if (!isListExpanded) returnToTop();
  }, [isListExpanded]);
  // Another search is another list.
  useEffect(() => returnToTop(), [mainQueries, filtersQueries, selectedQuickFilter]);

  return (
    <PagedList
      ref={list}
      query={query}
      items="rides"
      renderItem={({ item }) => <RidesSearchListRow ride={item} />}
      renderScrollComponent={SheetScrollView}
      ListHeaderComponent={RidesSearchListHeader}
      ListEmptyComponent={NoRideFound}
      skeleton={<ListContentItemSkeleton />}
      // The line above the rides says what went wrong: it also shows while the list is closed.
      failed={null}
      contentContainerStyle={{
        paddingTop: spacing[RIDES_SEARCH_LIST_PADDING_TOP],
        paddingBottom: spacing.xlToXxl,
      }}
    />
  );
}
