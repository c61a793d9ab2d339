import { KeyboardAwareScrollView } from '@/platform/keyboard';
import type { KeyboardAwareScrollViewProps } from '@/platform/keyboard/types';
import { useRef } from 'react';
import type { ScrollView, View } from 'react-native';
import { CONTENT_WIDTH } from './contentWidth';
import { scrollIntoView } from './scrollIntoView';
import { ScrollIntoViewContext } from './ScrollIntoViewContext';

const ROOM_ABOVE_KEYBOARD = 80;

export interface ScrollViewWithInputsProps extends Omit<KeyboardAwareScrollViewProps, 'enabled' | 'ref'> {
  keyboardAware?: boolean;
}

/** Scrolls a form: its fields stay above the keyboard and can ask to be brought into view. */
export function ScrollViewWithInputs({
  keyboardAware = true,
  contentContainerStyle,
  children,
  ...props
}: ScrollViewWithInputsProps) {
  const scrollView = useRef<ScrollView>(null);

  const bringIntoView = (view: View) => {
    if (scrollView.current) scrollIntoView(view, scrollView.current);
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
      contentContainerStyle={[CONTENT_WIDTH, contentContainerStyle]}
      {...props}
    >
      <ScrollIntoViewContext value={bringIntoView}>{children}</ScrollIntoViewContext>
    </KeyboardAwareScrollView>
  );
}
