import { type GestureResponderEvent, ScrollView } from 'react-native';
import type { GetSpaceKeyProps, KeyboardAwareScrollViewProps, KeyboardProviderProps } from './types';

/** Browsers keep the focused field in sight by themselves. */
export function KeyboardAwareScrollView({
  enabled: _enabled,
  bottomOffset: _bottomOffset,
  disableScrollOnKeyboardHide: _disableScrollOnKeyboardHide,
  ...props
}: KeyboardAwareScrollViewProps) {
  return <ScrollView {...props} />;
}

export function KeyboardProvider({ children }: KeyboardProviderProps) {
  return children;
}

export const getSpaceKeyProps: GetSpaceKeyProps = (press) => ({
  onKeyDown: (event: KeyboardEvent) => {
    if (event.key !== ' ' || event.repeat) return;
    event.preventDefault();
    press(event as unknown as GestureResponderEvent);
  },
});
