import { type GestureResponderEvent, type Role, ScrollView, View, type ViewStyle } from 'react-native';
import type {
  GetPressKeyProps,
  KeyboardAvoidingViewProps,
  KeyboardAwareScrollViewProps,
  KeyboardProviderProps,
  KeyboardStickyViewProps,
  UseKeyboardEnd,
} from './keyboard';

/**
 * With the default flex layout, browsers lay out the whole content twice, at every keystroke. A block layout avoids
 * that, and needs the minimum height to fill the scroll view as on phones.
 */
const LAID_OUT_ONCE = { display: 'block' } as unknown as ViewStyle;
const FILLING: ViewStyle = { minHeight: '100%' };

/** A plain scroll view, because browsers scroll to the focused field by themselves. */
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

/** A plain view, because browsers shrink the page when their keyboard opens. */
export function KeyboardAvoidingView({
  keyboardVerticalOffset: _keyboardVerticalOffset,
  ...props
}: KeyboardAvoidingViewProps) {
  return <View {...props} />;
}

/** A plain view, which the browser moves up with the end of the page. */
export function KeyboardStickyView({ offset: _offset, ...props }: KeyboardStickyViewProps) {
  return <View {...props} />;
}

/** Nothing: in browsers, any list that scrolls, even by itself, would take the focus from the field. */
export const BELOW_FIELD = {};

/** Always infinite, because a browser's keyboard does not cover the page. */
export const getKeyboardTop = () => Infinity;

/** Always false: a browser's keyboard does not cover the page. */
export const useIsKeyboardShown = () => false;

/** The bottom sheet package's own text input throws on blur in browsers. */
export { TextInput as SheetTextInput } from 'react-native';

export function KeyboardProvider({ children }: KeyboardProviderProps) {
  return children;
}

/** Does nothing, because browsers close their keyboard when the focused input unmounts. */
export const useKeyboardEnd: UseKeyboardEnd = () => () => {};

/** Browsers press native buttons by key, but no other element, whatever its role. */
const KEYS: Partial<Record<Role, string>> = { link: 'Enter', radio: ' ', checkbox: ' ', switch: ' ' };

export const getPressKeyProps: GetPressKeyProps = (role, press) => {
  const pressKey = role && KEYS[role];
  if (!pressKey) return {};
  return {
    onKeyDown: (event: KeyboardEvent) => {
      // Key events bubble up from text fields inside the control: ignore those.
      if (event.key !== pressKey || event.repeat || event.target !== event.currentTarget) return;
      event.preventDefault();
      press(event as unknown as GestureResponderEvent);
    },
  };
};
