import type { ScrollView, View } from 'react-native';

/** The room left above a view that was brought into sight. */
const MARGIN = 16;

/** React Native's types leave the method out. */
type ScrollViewWithContent = ScrollView & { getInnerViewRef: () => View | null };

/** Does nothing when the view is in sight already. */
export function scrollIntoView(view: View, scrollView: ScrollView): void {
  const frame = scrollView.getNativeScrollRef();
  const content = (scrollView as ScrollViewWithContent).getInnerViewRef();
  if (!frame || !content) return;

  frame.measureInWindow((_x, frameTop, _width, frameHeight) => {
    view.measureInWindow((_viewX, top, _viewWidth, height) => {
      if (top >= frameTop && top + height <= frameTop + frameHeight) return;

      view.measureLayout(content, (_left, offset) => {
        scrollView.scrollTo({ y: Math.max(0, offset - MARGIN), animated: true });
      });
    });
  });
}
