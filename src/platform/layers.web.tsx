import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { LayerProps } from './layers';

/** One of several views that lie over each other. What had the focus when it was covered has it again afterwards. */
export function Layer({ isCovered, isOutOfSight = false, takesFocus = false, style, ...props }: LayerProps) {
  const ref = useRef<View>(null);
  const focused = useRef<HTMLElement>(null);

  useLayoutEffect(() => {
    const element = getElement(ref.current);
    const rememberFocused = ({ target }: FocusEvent) => {
      focused.current = target as HTMLElement;
    };
    element?.addEventListener('focusin', rememberFocused);
    return () => element?.removeEventListener('focusin', rememberFocused);
  }, []);

  useLayoutEffect(() => {
    const element = getElement(ref.current);
    if (!takesFocus || !element) return undefined;
    element.tabIndex = -1;
    element.style.outline = 'none';

    const takeFocus = () => {
      if (element.contains(document.activeElement)) return;
      // What fades in is hidden until its first picture.
      if (getComputedStyle(element).visibility === 'hidden') frame = requestAnimationFrame(takeFocus);
      else element.focus({ preventScroll: true });
    };
    // Asked at once, the browser would have to lay out the page one more time.
    let frame = requestAnimationFrame(takeFocus);
    return () => cancelAnimationFrame(frame);
  }, [takesFocus]);

  useLayoutEffect(() => {
    const element = getElement(ref.current);
    if (!isCovered || !element) return undefined;
    element.inert = true;
    return () => {
      element.inert = false;
      if (document.activeElement === document.body) focused.current?.focus({ preventScroll: true });
    };
  }, [isCovered]);

  return <View ref={ref} aria-hidden={isCovered} style={[style, isOutOfSight && styles.hidden]} {...props} />;
}

const styles = StyleSheet.create({
  // Keeps its room, since long lists would lose their place without. The browser leaves the content as it was.
  hidden: { visibility: 'hidden', contentVisibility: 'hidden' } as ViewStyle,
});

/** A browser scrolls even a frame that hides its overflow when something in it takes the focus. */
export const CLIPPED = { overflowX: 'clip', overflowY: 'clip' } as ViewStyle;

/** In a browser a view is the element itself. */
function getElement(view: View | null) {
  return view as unknown as HTMLElement | null;
}
