import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { LayerProps } from './layers';

/** One of several views that lie over each other. Restores the focus to its last focused element when uncovered. */
export function Layer({
  isCovered,
  isOutOfSight = false,
  takesFocus = false,
  title: _title,
  keepsPlace: _keepsPlace,
  style,
  ...props
}: LayerProps) {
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
      // Try again in the next frame while the element is hidden, as views that fade in are until their first frame.
      if (getComputedStyle(element).visibility === 'hidden') frame = requestAnimationFrame(takeFocus);
      else element.focus({ preventScroll: true });
    };
    // Wait for the next frame: reading the focus and the style here would force another layout.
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
  // The layer keeps its size, or long lists would lose their scroll position; the browser skips rendering its content.
  hidden: { visibility: 'hidden', contentVisibility: 'hidden' } as ViewStyle,
});

/** With `overflow: hidden`, browsers still scroll the view when an element outside its bounds takes the focus. */
export const CLIPPED = { overflowX: 'clip', overflowY: 'clip' } as ViewStyle;

/** In browsers, the ref of a `View` is its DOM element. */
function getElement(view: View | null) {
  return view as unknown as HTMLElement | null;
}
