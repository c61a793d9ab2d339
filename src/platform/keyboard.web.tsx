import { type GestureResponderEvent, type Role, ScrollView, View, type ViewStyle } from 'react-native';
import type {
  GetPressKeyProps,
  KeyboardAvoidingViewProps,
  KeyboardAwareScrollViewProps,
  KeyboardProviderProps,
  UseKeyboardEnd,
} from './keyboard';

/**
 * A browser lays out all that a flexible scroll view holds twice, and again with every letter that is typed in it. Its
 * content still fills it, as phones have it.
 */
const LAID_OUT_ONCE = { display: 'block' } as unknown as ViewStyle;
const FILLING: ViewStyle = { minHeight: '100%' };

/** Browsers keep the focused field in sight by themselves. */
export function KeyboardAwareScrollView({
  enabled: _enabled,
  bottomOffset: _bottomOffset,
  disableScrollOnKeyboardHide: _disableScrollOnKeyboardHide,
  style,
  contentContainerStyle,
  ...props
}: KeyboardAwareScrollViewProps) {
  return (
    <ScrollView
      {...props}
      style={[style, LAID_OUT_ONCE]}
      contentContainerStyle={[FILLING, contentContainerStyle]}
    />
  );
}

/** Browsers shrink the page by their keyboard. */
export function KeyboardAvoidingView({
  keyboardVerticalOffset: _keyboardVerticalOffset,
  ...props
}: KeyboardAvoidingViewProps) {
  return <View {...props} />;
}

/** A browser's keyboard lies below the page, not over it. */
export const useIsKeyboardShown = () => false;

/** The package's own fails in browsers when it loses the focus. */
export { TextInput as SheetTextInput } from 'react-native';

export function KeyboardProvider({ children }: KeyboardProviderProps) {
  return children;
}

/** A browser's keyboard goes by itself. */
export const useKeyboardEnd: UseKeyboardEnd = () => () => {};

/** Browsers press buttons by key, but not what only looks like another control of theirs. */
const KEYS: Partial<Record<Role, string>> = { link: 'Enter', radio: ' ', checkbox: ' ', switch: ' ' };

export const getPressKeyProps: GetPressKeyProps = (role, press) => {
  const pressKey = role && KEYS[role];
  if (!pressKey) return {};
  return {
    onKeyDown: (event: KeyboardEvent) => {
      // Keys that are typed in a field of the control's content pass by here too.
      if (event.key !== pressKey || event.repeat || event.target !== event.currentTarget) return;
      event.preventDefault();
      press(event as unknown as GestureResponderEvent);
    },
  };
};
