import { PullControl } from '@/platform/refresh';
import {
  FlashList,
  type FlashListProps,
  type FlashListRef,
  type ListRenderItemInfo,
} from '@shopify/flash-list';
import {
  type ReactElement,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewProps,
} from 'react-native';
import { CONTENT_WIDTH } from '../page/contentWidth';
import { createItemMemory, type Row, RowContext } from '../actions/itemMemory';
import { useNewFirstItems } from './useNewFirstItems';
import { useToday } from './useToday';

type ScrollHandler = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

export interface FastListProps<Item> extends Omit<
  FlashListProps<Item>,
  'renderItem' | 'renderScrollComponent'
> {
  ref?: Ref<FlashListRef<Item>>;
  renderItem: (info: ListRenderItemInfo<Item>) => ReactElement | null;
  keyExtractor: (item: Item, index: number) => string;
  /** What scrolls, the same for as long as the list stands. */
  renderScrollComponent?: (props: ScrollViewProps) => ReactElement;
}

/**
 * For long lists: rows that leave the screen come back with other items. What a row remembers with `useItemState` stays
 * with its item.
 */
export function FastList<Item>({
  ref,
  renderItem,
  keyExtractor,
  refreshing,
  onRefresh,
  onScroll,
  onScrollBeginDrag,
  renderScrollComponent = renderScrollView,
  contentContainerStyle,
  ...props
}: FastListProps<Item>) {
  const today = useToday();
  const [memory] = useState(createItemMemory);
  const [renderCalmScrollComponent] = useState(() => withFewerScrollEvents(renderScrollComponent));
  const list = useRef<FlashListRef<Item>>(null);
  useImperativeHandle(ref, () => list.current as FlashListRef<Item>);
  const firstItem = props.data?.[0];
  const { followTop, endReturn } = useNewFirstItems(list, firstItem && keyExtractor(firstItem, 0));

  return (
    <FlashList
      ref={list}
      keyExtractor={keyExtractor}
      renderItem={(info) => (
        // What was "tomorrow" last night is not any more, although the item is the same.
        <ListRow key={today} itemKey={keyExtractor(info.item, info.index)} memory={memory}>
          {renderItem(info)}
        </ListRow>
      )}
      renderScrollComponent={renderCalmScrollComponent}
      refreshControl={
        onRefresh ? <PullControl refreshing={refreshing ?? false} onRefresh={onRefresh} /> : undefined
      }
      onScroll={(event) => {
        followTop(event);
        onScroll?.(event);
      }}
      onScrollBeginDrag={(event) => {
        endReturn();
        onScrollBeginDrag?.(event);
      }}
      contentContainerStyle={[!props.horizontal && CONTENT_WIDTH, contentContainerStyle]}
      {...props}
    />
  );
}

function renderScrollView(props: ScrollViewProps) {
  return <ScrollView scrollEventThrottle={1} {...props} />;
}

/**
 * A list places all its rows anew when it hears that it has moved, and draws far enough ahead to do so with every
 * second picture only. What scrolls hears of each movement all the same: a sheet around the list follows the finger.
 */
function withFewerScrollEvents(renderScrollComponent: (props: ScrollViewProps) => ReactElement) {
  return function CalmScrollView({ onScroll, ...props }: ScrollViewProps) {
    return renderScrollComponent({ ...props, onScroll: useFewerEvents(onScroll) });
  };
}

/** In milliseconds. */
const TIME_BETWEEN_EVENTS = 30;

/** Leaves out events that follow each other closely, save the last. */
function useFewerEvents(handle: ScrollHandler | undefined): ScrollHandler {
  const lastTime = useRef(0);
  const lastEvent = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(lastEvent.current), []);

  return (event) => {
    const pass = () => {
      lastTime.current = Date.now();
      handle?.(event);
    };
    clearTimeout(lastEvent.current);
    if (Date.now() - lastTime.current >= TIME_BETWEEN_EVENTS) pass();
    else lastEvent.current = setTimeout(pass, TIME_BETWEEN_EVENTS);
  };
}

function ListRow({ itemKey, memory, children }: Row & { children: ReactNode }) {
  return <RowContext value={{ itemKey, memory }}>{children}</RowContext>;
}
