import { type ReactNode, type Ref, useEffect, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import {
  type GestureResponderEvent,
  type Role,
  type ScrollView,
  type ScrollViewProps,
  type ViewProps,
  type HostInstance,
  Keyboard,
  TextInput,
} from 'react-native';
import {
  KeyboardAvoidingView as PlatformKeyboardAvoidingView,
  KeyboardAwareScrollView as PlatformKeyboardAwareScrollView,
  type KeyboardAwareScrollViewRef,
  KeyboardEvents,
  useKeyboardState,
} from 'react-native-keyboard-controller';
import { operatingSystem } from './system';

export interface KeyboardAwareScrollViewProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  /** Whether to scroll the focused field above the keyboard. */
  enabled?: boolean;
  /** The distance between the focused field and the keyboard. */
  bottomOffset?: number;
  /** Whether to keep the scroll position when the keyboard closes. */
  disableScrollOnKeyboardHide?: boolean;
}

export interface KeyboardAvoidingViewProps extends ViewProps {
  /** The height to add to the space that is left for the keyboard. May be negative. */
  keyboardVerticalOffset?: number;
}

export interface KeyboardStickyViewProps extends ViewProps {
  /** How far the view stays below its place above the open keyboard. */
  offset?: { opened: number };
}

export interface KeyboardProviderProps {
  children: ReactNode;
}

/** Props that let users press a custom control with the key that its role has on the web: Space for a checkbox. */
export type GetPressKeyProps = (
  role: Role | undefined,
  press: (event: GestureResponderEvent) => void,
) => object;

/**
 * Closes the keyboard when the calling component's text input unmounts while focused. Returns a function to call in the
 * input's `onFocus`.
 */
export type UseKeyboardEnd = () => () => void;

/** `KeyboardStickyView` moves up by the height of the keyboard: it must end at the lower edge of the screen. */
export { KeyboardProvider, KeyboardStickyView } from 'react-native-keyboard-controller';

/** A text input for bottom sheets, which move up for the keyboard. */
export { BottomSheetTextInput as SheetTextInput } from '@gorhom/bottom-sheet';

/** Scrolls the focused field above the keyboard. */
export function KeyboardAwareScrollView({ ref, ...props }: KeyboardAwareScrollViewProps) {
  const scrollView = useRef<KeyboardAwareScrollViewRef>(null);
  useImperativeHandle(ref, () => scrollView.current as unknown as ScrollView);
  useEffect(() => {
    if (operatingSystem !== 'android') return undefined;
    // In a stack inside tabs, Android ignores the first scroll, which comes while the keyboard opens: scroll again.
    const subscription = KeyboardEvents.addListener('keyboardDidShow', () =>
      scrollView.current?.assureFocusedInputVisible(),
    );
    return () => subscription.remove();
  }, []);
  return <PlatformKeyboardAwareScrollView ref={scrollView} {...props} />;
}

/** Leaves space for the keyboard, wherever the view lies on the screen. */
export function KeyboardAvoidingView(props: KeyboardAvoidingViewProps) {
  return <PlatformKeyboardAvoidingView behavior="padding" automaticOffset {...props} />;
}

/** For a list below a text field: its rows can be pressed while the keyboard is open, and dragging it closes the keyboard. */
export const BELOW_FIELD: Pick<ScrollViewProps, 'keyboardShouldPersistTaps' | 'keyboardDismissMode'> = {
  keyboardShouldPersistTaps: 'handled',
  keyboardDismissMode: 'on-drag',
};

/** The upper edge of the open keyboard in the window; infinite while the keyboard is closed. */
export const getKeyboardTop = (): number => Keyboard.metrics()?.screenY ?? Infinity;

export const useIsKeyboardShown = () => useKeyboardState(({ isVisible }) => isVisible);

/** Phones need no handler: the system itself presses the focused control when the user presses its key. */
export const getPressKeyProps: GetPressKeyProps = () => ({});

/** When a focused input unmounts, Android focuses the next input and leaves the keyboard open: blur it first. */
export const useKeyboardEnd: UseKeyboardEnd = () => {
  const input = useRef<HostInstance>(undefined);
  useLayoutEffect(() => () => TextInput.State.blurTextInput(input.current), []);
  return () => {
    input.current = TextInput.State.currentlyFocusedInput();
  };
};
