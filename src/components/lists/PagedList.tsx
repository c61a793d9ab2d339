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

/** Visible lengths before the end of the list at which the next page is asked for. */
const DISTANCE_TO_NEXT_PAGE = 3;

/** What a paged read returns (`useInfinite...`). */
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
  /** Where the pages hold their items. */
  items: Field;
  /** Puts those of all loaded pages into an order of its own. */
  flatten?: (data: InfiniteData<Page> | undefined, items: Field) => Page[Field];
  /** By their ids unless given. */
  keyExtractor?: (item: ItemOf<Page[Field]>) => string;
  /** The outline of one item, while the first page is on its way. */
  skeleton?: ReactElement;
  /** Shows when the server has said that there is nothing. */
  ListEmptyComponent: ReactElement | ComponentType;
  /** Stands in place of the items when the first page could not be loaded. */
  failed?: ReactElement | null;
}

/** The items of a paged read, each once, from the first load to the last page. What is on screen outlives a failure. */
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
  // The list goes back to its top when it gets other items: as long as the data is the same, so are they.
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
        // Out of sight for most of the list, where one that turned would be drawn with every picture.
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
