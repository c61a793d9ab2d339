import { flattenInfiniteData, type ListField } from '@/queries/paged/pages';
import type { InfiniteData, UseInfiniteQueryResult } from '@tanstack/react-query';
import type { ComponentType, ReactElement } from 'react';
import { Loading } from '../buttons/Loading';
import { FailedRead } from '../page/FailedRead';
import { Box } from '../primitives/Box';
import { SkeletonList } from '../skeletons/SkeletonList';
import { useTheme } from '../theme/useTheme';
import { FastList, type FastListProps } from './FastList';
import { useListRefresh } from './useListRefresh';

/** The next page is fetched this many screen heights before the end of the list. */
const DISTANCE_TO_NEXT_PAGE = 3;

/** The result of a hook for a paged query (`useInfinite...`). */
export type PagedQuery<Page> = Pick<
  UseInfiniteQueryResult<InfiniteData<Page>>,
  | 'data'
  | 'error'
  | 'isFetching'
  | 'isFetchingNextPage'
  | 'isFetchNextPageError'
  | 'hasNextPage'
  | 'fetchNextPage'
  | 'refetch'
>;

type ItemOf<List> = List extends readonly (infer Item)[] ? Item : never;

export interface PagedListProps<Page, Field extends ListField<Page>> extends Omit<
  FastListProps<ItemOf<Page[Field]>>,
  'data' | 'keyExtractor' | 'refreshing' | 'onRefresh' | 'onEndReached' | 'onStartReached'
> {
  query: PagedQuery<Page>;
  /** The field of each page that contains its items. */
  items: Field;
  /** Merges the items of all loaded pages, for lists with an order of their own. */
  flatten?: (data: InfiniteData<Page> | undefined, items: Field) => Page[Field];
  /** Returns the React key of an item, by default the item's id. */
  keyExtractor?: (item: ItemOf<Page[Field]>) => string;
  /** The skeleton of one item, repeated while the first page loads. */
  skeleton?: ReactElement;
  /** Shown when the server has answered that there are no items. */
  ListEmptyComponent: ReactElement | ComponentType;
  /** Shown in place of the usual error when the first page could not be loaded. */
  failed?: ReactElement | null;
}

/**
 * Renders the items of a paged query, and its loading, empty and failed states. Loaded items stay on screen when a
 * later request fails.
 */
export function PagedList<Page, Field extends ListField<Page>>({
  query,
  items,
  flatten = flattenInfiniteData,
  keyExtractor = getId,
  skeleton,
  ListEmptyComponent,
  ListHeaderComponent,
  ListFooterComponent,
  failed,
  ...props
}: PagedListProps<Page, Field>) {
  const { spacing } = useTheme();
  const { data, error, isFetchingNextPage, isFetchNextPageError, hasNextPage } = query;

  const { refreshing, onRefresh } = useListRefresh(query);
  // React's compiler caches this array for as long as the data is the same: a new array scrolls the list to its top.
  const shownItems = flatten(data, items) as ItemOf<Page[Field]>[];
  const loadNextPage = () => {
    if (hasNextPage && !isFetchingNextPage && !isFetchNextPageError) void query.fetchNextPage();
  };

  const getPlaceholder = () => {
    if (data) return ListEmptyComponent;
    if (error)
      return failed === undefined ? <FailedRead error={error} refetch={query.refetch} padding="m" /> : failed;
    return skeleton ? <SkeletonList skeleton={skeleton} /> : <Loading style={{ marginTop: spacing.l }} />;
  };

  const nextPage = hasNextPage && (
    <Box alignItems="center" marginTop="l" marginBottom="xl">
      {isFetchNextPageError && error ? (
        <FailedRead error={error} refetch={query.fetchNextPage} />
      ) : (
        // A running spinner costs time in every frame, even below the visible part: animate it only while a page loads.
        <Loading animating={isFetchingNextPage} />
      )}
    </Box>
  );

  return (
    <FastList
      data={shownItems}
      keyExtractor={keyExtractor}
      ListEmptyComponent={getPlaceholder()}
      ListHeaderComponent={ListHeaderComponent}
      ListFooterComponent={
        <>
          {nextPage}
          {toElement(ListFooterComponent)}
        </>
      }
      onEndReached={loadNextPage}
      onEndReachedThreshold={DISTANCE_TO_NEXT_PAGE}
      refreshing={refreshing}
      onRefresh={onRefresh}
      {...props}
    />
  );
}

function getId(item: unknown): string {
  return String((item as { id: number | string }).id);
}

function toElement(Component: ComponentType | ReactElement | null | undefined): ReactElement | null {
  return typeof Component === 'function' ? <Component /> : (Component ?? null);
}
