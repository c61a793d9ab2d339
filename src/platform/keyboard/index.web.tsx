import { type GestureResponderEvent, type Role, ScrollView } from 'react-native';
import type { GetPressKeyProps, KeyboardAwareScrollViewProps, KeyboardProviderProps } from './types';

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

/** Browsers press buttons by key, but not what only looks like another control of theirs. */
const KEYS: Partial<Record<Role, string>> = { link: 'Enter', radio: ' ', checkbox: ' ', switch: ' ' };

export const getPressKeyProps: GetPressKeyProps = (role, press) => {
  const pressKey = role && KEYS[role];
  if (!pressKey) return {};
  return {
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== pressKey || event.repeat) return;
      event.preventDefault();
      press(event as unknown as GestureResponderEvent);
    },
  };
};
