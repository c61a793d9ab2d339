import { Layer } from '@/platform/layers';
import { useIsScreenReaderOn } from '@/platform/screen-reader';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  FlatList,
  type FlatListProps,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  View,
  type ViewProps,
} from 'react-native';
import { HORIZONTAL } from '../lists/horizontal';
import { useWindowDimensions } from '../theme/useWindowDimensions';
import { SlideShowContext } from './SlideShowIndexIndicator';

/** Time until the next page, in milliseconds. */
const SLIDE_SHOW_DEFAULT_AUTO_SCROLL_INTERVAL = 5000;

/** The greatest distance at which the slideshow counts as having reached a page, as a share of the page's width. */
const TOLERANCE = 0.01;

interface SlideShowProps<Item> extends Omit<FlatListProps<Item>, 'horizontal' | 'getItemLayout'> {
  shouldAutoScroll?: boolean;
  /** Time until the next page, in milliseconds. */
  autoScrollInterval?: number;
  /** Index of the page to show first. */
  index?: number;
  onIndexChanged?: (page: number) => void;
  /** Elements to render over the pages, such as an indicator. */
  children?: ReactNode;
}

/** Pages as wide as the window. Automatic scrolling stops for good when the user turns a page. */
export function SlideShow<Item>({
  data,
  renderItem,
  shouldAutoScroll = false,
  autoScrollInterval = SLIDE_SHOW_DEFAULT_AUTO_SCROLL_INTERVAL,
  index = 0,
  onIndexChanged,
  scrollEnabled = true,
  children,
  ...props
}: SlideShowProps<Item>) {
  const { width } = useWindowDimensions();
  const itemsCount = data?.length ?? 0;
  const list = useRef<FlatList<Item>>(null);
  const isLaidOut = useRef(false);
  /**
   * The page to which the slideshow is scrolling by itself, and the distance still to go. If the distance grows, the
   * user has scrolled.
   */
  const automaticScroll = useRef<{ target: number; distance: number } | null>(null);
  const [localIndex, setLocalIndex] = useState(0);
  const [isTurnedByHand, setIsTurnedByHand] = useState(false);
  // A screen reader would lose its place in the text that it reads out.
  const isTurnedByItself = !useIsScreenReaderOn() && shouldAutoScroll && !isTurnedByHand;

  const goToPage = (target: number, animated = true) => {
    automaticScroll.current = { target, distance: Infinity };
    list.current?.scrollToOffset({ offset: target * width, animated });
  };

  const stopForGood = () => {
    automaticScroll.current = null;
    setIsTurnedByHand(true);
  };

  const handleLayout = () => {
    // The offset of a page depends on the window's width: after a resize, scroll to the current page again.
    if (isLaidOut.current) goToPage(localIndex, false);
    else if (index !== 0) goToPage(index);
    isLaidOut.current = true;
  };

  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const position = nativeEvent.contentOffset.x / width;
    const page = Math.round(position);
    const isOnPage = Math.abs(position - page) < TOLERANCE;
    const target = automaticScroll.current?.target;
    const distance = Math.abs(position - (target ?? page));

    if (distance > (automaticScroll.current?.distance ?? 0) + TOLERANCE) stopForGood();
    else if (automaticScroll.current) automaticScroll.current.distance = distance;

    if (page !== localIndex) {
      setLocalIndex(page);
      if (page !== target || page !== index) onIndexChanged?.(page);
    }
    if (isOnPage && page === target) automaticScroll.current = null;
  };

  const turnPages = useEffectEvent(() => {
    let page = localIndex;
    const timer = setInterval(() => {
      page += 1;
      if (page < itemsCount) goToPage(page);
      if (page >= itemsCount - 1) clearInterval(timer);
    }, autoScrollInterval);
    return () => clearInterval(timer);
  });
  useEffect(
    () => (isTurnedByItself ? turnPages() : undefined),
    [isTurnedByItself, autoScrollInterval, itemsCount],
  );

  return (
    <SlideShowContext value={{ itemsCount, localIndex }}>
      <FlatList
        ref={list}
        data={data}
        extraData={localIndex}
        renderItem={(info) => (
          <Layer isCovered={info.index !== localIndex} style={{ flex: 1, width }}>
            {renderItem?.(info)}
          </Layer>
        )}
        CellRendererComponent={SlideShowPage}
        keyExtractor={(_, page) => String(page)}
        getItemLayout={(_, page) => ({ length: width, offset: page * width, index: page })}
        {...HORIZONTAL}
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEnabled={scrollEnabled && itemsCount > 1}
        scrollEventThrottle={16}
        // Make the slideshow focusable, so that the arrow keys turn its pages in browsers.
        tabIndex={itemsCount > 1 ? 0 : undefined}
        onLayout={handleLayout}
        onScroll={handleScroll}
        onScrollBeginDrag={stopForGood}
        {...props}
      />
      {children}
    </SlideShowContext>
  );
}

/** Makes each page as high as the slideshow. */
function SlideShowPage({ style, ...props }: ViewProps) {
  return <View {...props} style={[style, { height: '100%' }]} />;
}
