import {
  getKeyboardTop,
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewProps,
  KeyboardStickyView,
} from '@/platform/keyboard';
import { createContext, type ReactNode, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, type View } from 'react-native';
import type { SpacingName } from '../theme/theme';
import { useTheme } from '../theme/useTheme';
import { CONTENT_WIDTH } from './contentWidth';
import { FloatingFooter } from './FloatingFooter';

/** Scrolls the surrounding `ScrollViewWithInputs` until a view is visible; null if there is none. */
export const ScrollIntoViewContext = createContext<((view: View) => void) | null>(null);

/** The least distance between the focused field and the keyboard. */
const ROOM_ABOVE_KEYBOARD = 80;

/** Margin around a view that was scrolled into view, in points. */
const MARGIN = 16;

interface ScrollViewWithInputsProps extends Omit<KeyboardAwareScrollViewProps, 'enabled' | 'ref'> {
  keyboardAware?: boolean;
  /** Buttons that float over the end of the content, and above the open keyboard. */
  footer?: ReactNode;
  /** The space at both sides of the footer. */
  footerPadding?: SpacingName;
  /** The part of the safe area that lies below the footer. The open keyboard covers it. */
  bottomInset?: number;
}

/** A scroll view for forms, which keeps the focused field above the keyboard and can scroll a field into view. */
export function ScrollViewWithInputs({
  keyboardAware = true,
  footer,
  footerPadding = 'm',
  bottomInset = 0,
  contentContainerStyle,
  children,
  ...props
}: ScrollViewWithInputsProps) {
  const { spacing } = useTheme();
  const scrollView = useRef<ScrollView>(null);
  const [footerHeight, setFooterHeight] = useState(0);
  // After a refused save, the error message makes the footer higher while a field scrolls into view.
  const newestFooterHeight = useRef(0);

  const bringIntoView = (view: View) => {
    if (scrollView.current) scrollIntoView(view, scrollView.current, newestFooterHeight.current);
  };

  return (
    <>
      <KeyboardAwareScrollView
        ref={scrollView}
        enabled={keyboardAware}
        bottomOffset={Math.max(ROOM_ABOVE_KEYBOARD, footerHeight + MARGIN)}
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
      {footer && (
        <KeyboardStickyView
          pointerEvents="box-none"
          style={StyleSheet.absoluteFill}
          offset={{ opened: Math.max(0, bottomInset - spacing.m) }}
        >
          <FloatingFooter
            paddingHorizontal={footerPadding}
            style={{ paddingBottom: bottomInset || spacing.m }}
            onHeightChange={(height) => {
              newestFooterHeight.current = height;
              setFooterHeight(height);
            }}
          >
            {footer}
          </FloatingFooter>
        </KeyboardStickyView>
      )}
    </>
  );
}

/** React Native's types lack `getInnerViewRef`. */
type ScrollViewWithContent = ScrollView & { getInnerViewRef: () => View | null };

/**
 * Does nothing if the view is visible already. If the view is higher than the visible part of the scroll view, its end
 * is shown, because fields have their error messages there.
 */
function scrollIntoView(view: View, scrollView: ScrollView, footerHeight: number): void {
  const frame = scrollView.getNativeScrollRef();
  const content = (scrollView as ScrollViewWithContent).getInnerViewRef();
  if (!frame || !content) return;

  frame.measureInWindow((_x, frameTop, _width, frameHeight) => {
    view.measureInWindow((_viewX, top, _viewWidth, height) => {
      const shownEnd = Math.min(frameTop + frameHeight, getKeyboardTop()) - footerHeight;
      const shownHeight = shownEnd - frameTop;
      const isTooTall = height + MARGIN > shownHeight;
      const end = top + height;
      if ((isTooTall ? end : top) >= frameTop && end <= shownEnd) return;

      view.measureLayout(content, (_left, offset) => {
        const y = isTooTall ? offset + height + MARGIN - shownHeight : offset - MARGIN;
        scrollView.scrollTo({ y: Math.max(0, y), animated: true });
      });
    });
  });
}
