import type { Ride } from '@/api/records/ride';
import { FastList } from '@/components/lists/FastList';
import { useListRefresh } from '@/components/lists/useListRefresh';
import { useTheme } from '@/components/theme/useTheme';
import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { useRidesSearchDataContext } from '../results/RidesSearchDataContext';
import { useRidesSearchStore } from '../store/useRidesSearchStore';
import { EmptyRidesSearchList } from './EmptyRidesSearchList';
import { LoadingFooter } from './LoadingFooter';
import { RidesSearchListHeader } from './RidesSearchListHeader';
import { RidesSearchListRow } from './RidesSearchListRow';
import { SheetScrollView } from './SheetScrollView';
import { RIDES_SEARCH_LIST_PADDING_TOP } from './snapPoints';
import { useRefreshRides } from './useRefreshRides';

/** Visible lengths before the end of the list at which the next page is asked for. */
const DISTANCE_TO_NEXT_PAGE = 3;

export function RidesSearchList() {
  const { spacing } = useTheme();
  const list = useRef<FlashListRef<Ride>>(null);
  const isListExpanded = useRidesSearchStore((state) => state.isListExpanded);
  const {
    mainQueries,
    filtersQueries,
    selectedQuickFilter,
    rides = [],
    isFetching = false,
    isFetchingNextPage,
    hasNextPage,
    fetchNextPage,
  } = useRidesSearchDataContext();
  const { refreshing, onRefresh } = useListRefresh({ isFetching, refetch: useRefreshRides() });

  const returnToTop = () => list.current?.scrollToOffset({ offset: 0, animated: false });
  useEffect(() => {
    if (!isListExpanded) returnToTop();
  }, [isListExpanded]);
  // Another search is another list.
  useEffect(() => returnToTop(), [mainQueries, filtersQueries, selectedQuickFilter]);

  return (
    <FastList
      ref={list}
      data={rides}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <RidesSearchListRow ride={item} />}
      renderScrollComponent={SheetScrollView}
      ListHeaderComponent={RidesSearchListHeader}
      ListEmptyComponent={EmptyRidesSearchList}
      ListFooterComponent={LoadingFooter}
      onEndReachedThreshold={DISTANCE_TO_NEXT_PAGE}
      onEndReached={() => {
        if (hasNextPage && !isFetchingNextPage) void fetchNextPage?.();
      }}
      refreshing={refreshing}
      onRefresh={onRefresh}
      contentContainerStyle={{
        paddingTop: spacing[RIDES_SEARCH_LIST_PADDING_TOP],
        paddingBottom: spacing.xlToXxl,
      }}
    />
  );
}
