import { BELOW_FIELD } from '@/platform/keyboard';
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
  /** Renders the scroll view. The list keeps the function of its first render. */
  renderScrollComponent?: (props: ScrollViewProps) => ReactElement;
}

/**
 * For long lists: rows that leave the screen are recycled for other items. State from `useItemState` belongs to the
 * item and not to the row.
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
  const [renderThrottledScrollView] = useState(() => withFewerScrollEvents(renderScrollComponent));
  const list = useRef<FlashListRef<Item>>(null);
  useImperativeHandle(ref, () => list.current as FlashListRef<Item>);
  const firstItem = props.data?.[0];
  const { followTop, endReturn } = useNewFirstItems(list, firstItem && keyExtractor(firstItem, 0));

  return (
    <FlashList
      ref={list}
      keyExtractor={keyExtractor}
      renderItem={(info) => (
        // Rows say "today" and "tomorrow": the key remounts them when the day has changed.
        <ListRow key={today} itemKey={keyExtractor(info.item, info.index)} memory={memory}>
          {renderItem(info)}
        </ListRow>
      )}
      renderScrollComponent={renderThrottledScrollView}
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
      {...BELOW_FIELD}
      contentContainerStyle={[!props.horizontal && CONTENT_WIDTH, contentContainerStyle]}
      {...props}
    />
  );
}

function renderScrollView(props: ScrollViewProps) {
  return <ScrollView scrollEventThrottle={1} {...props} />;
}

/**
 * Throttles the scroll events of the list, which computes its layout at each one. The list renders rows far enough
 * ahead for that. Other listeners get every event, because a sheet around the list follows the finger.
 */
function withFewerScrollEvents(renderScrollComponent: (props: ScrollViewProps) => ReactElement) {
  return function ThrottledScrollView({ onScroll, ...props }: ScrollViewProps) {
    return renderScrollComponent({ ...props, onScroll: useFewerEvents(onScroll) });
  };
}

/** Least time between two scroll events, in milliseconds. */
const TIME_BETWEEN_EVENTS = 30;

/** Throttles a scroll handler, which always gets the last event. */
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
