import { PullControl } from '@/platform/refresh';
import {
  FlashList,
  type FlashListProps,
  type FlashListRef,
  type ListRenderItemInfo,
} from '@shopify/flash-list';
import { type ReactElement, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { createItemMemory } from './itemMemory';
import { ListRow } from './ListRow';
import { useNewFirstItems } from './useNewFirstItems';
import { useRowSheets } from './useRowSheets';

export interface FastListProps<Item> extends Omit<FlashListProps<Item>, 'renderItem'> {
  ref?: Ref<FlashListRef<Item>>;
  renderItem: (info: ListRenderItemInfo<Item>) => ReactElement | null;
  keyExtractor: (item: Item, index: number) => string;
}

/**
 * For long lists: rows that leave the screen come back with other items. Sheets opened from a row outlive it, and
 * what a row remembers with `useItemState` stays with its item.
 */
export function FastList<Item>({
  ref,
  renderItem,
  keyExtractor,
  refreshing,
  onRefresh,
  onScroll,
  ...props
}: FastListProps<Item>) {
  const [memory] = useState(createItemMemory);
  const { sheets, showSheet } = useRowSheets();
  const list = useRef<FlashListRef<Item>>(null);
  useImperativeHandle(ref, () => list.current as FlashListRef<Item>);
  const followTop = useNewFirstItems(list, props.data);

  return (
    <>
      <FlashList
        ref={list}
        keyExtractor={keyExtractor}
        renderItem={(info) => (
          <ListRow itemKey={keyExtractor(info.item, info.index)} memory={memory} showSheet={showSheet}>
            {renderItem(info)}
          </ListRow>
        )}
        refreshControl={
          onRefresh ? <PullControl refreshing={refreshing ?? false} onRefresh={onRefresh} /> : undefined
        }
        onScroll={(event) => {
          followTop(event);
          onScroll?.(event);
        }}
        {...props}
      />
      {sheets}
    </>
  );
}
