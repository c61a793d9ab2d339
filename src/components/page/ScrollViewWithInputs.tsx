import { KeyboardAwareScrollView, type KeyboardAwareScrollViewProps } from '@/platform/keyboard';
import { createContext, useRef } from 'react';
import type { ScrollView, View } from 'react-native';
import { CONTENT_WIDTH } from './contentWidth';

/** Scrolls the surrounding `ScrollViewWithInputs` until a view is visible; null if there is none. */
export const ScrollIntoViewContext = createContext<((view: View) => void) | null>(null);

const ROOM_ABOVE_KEYBOARD = 80;

export interface ScrollViewWithInputsProps extends Omit<KeyboardAwareScrollViewProps, 'enabled' | 'ref'> {
  keyboardAware?: boolean;
  /** Height of a footer over the end of the scroll view. The content gets a padding of this height. */
  footerHeight?: number;
}

/** A scroll view for forms, which keeps the focused field above the keyboard and can scroll a field into view. */
export function ScrollViewWithInputs({
  keyboardAware = true,
  footerHeight = 0,
  contentContainerStyle,
  children,
  ...props
}: ScrollViewWithInputsProps) {
  const scrollView = useRef<ScrollView>(null);

  const bringIntoView = (view: View) => {
    if (scrollView.current) scrollIntoView(view, scrollView.current, footerHeight);
  };

  return (
    <KeyboardAwareScrollView
      ref={(instance: ScrollView | null) => {
        scrollView.current = instance;
      }}
      enabled={keyboardAware}
      bottomOffset={ROOM_ABOVE_KEYBOARD}
      disableScrollOnKeyboardHide
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={keyboardAware ? 'none' : 'on-drag'}
      contentContainerStyle={[
        CONTENT_WIDTH,
        contentContainerStyle,
        footerHeight > 0 && { paddingBottom: footerHeight },
      ]}
      {...props}
    >
      <ScrollIntoViewContext value={bringIntoView}>{children}</ScrollIntoViewContext>
    </KeyboardAwareScrollView>
  );
}

/** Margin around a view that was scrolled into view, in points. */
const MARGIN = 16;

/** React Native's types lack `getInnerViewRef`. */
type ScrollViewWithContent = ScrollView & { getInnerViewRef: () => View | null };

/**
 * Does nothing if the view is visible already. If the view is higher than the scroll view, its end is shown, because
 * fields have their error messages there.
 */
function scrollIntoView(view: View, scrollView: ScrollView, footerHeight: number): void {
  const frame = scrollView.getNativeScrollRef();
  const content = (scrollView as ScrollViewWithContent).getInnerViewRef();
  if (!frame || !content) return;

  frame.measureInWindow((_x, frameTop, _width, frameHeight) => {
    view.measureInWindow((_viewX, top, _viewWidth, height) => {
      const shownHeight = frameHeight - footerHeight;
      const isTooTall = height + MARGIN > shownHeight;
      const end = top + height;
      if ((isTooTall ? end : top) >= frameTop && end <= frameTop + shownHeight) return;

      view.measureLayout(content, (_left, offset) => {
        const y = isTooTall ? offset + height + MARGIN - shownHeight : offset - MARGIN;
        scrollView.scrollTo({ y: Math.max(0, y), animated: true });
      });
    });
  });
}
