import { type ReactNode, type Ref, useLayoutEffect, useRef } from 'react';
import {
  type GestureResponderEvent,
  type Role,
  type ScrollView,
  type ScrollViewProps,
  type ViewProps,
  type HostInstance,
  TextInput,
} from 'react-native';
import {
  KeyboardAvoidingView as PlatformKeyboardAvoidingView,
  useKeyboardState,
} from 'react-native-keyboard-controller';

export interface KeyboardAwareScrollViewProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  /** Whether the focused field is kept above the keyboard. */
  enabled?: boolean;
  /** The room kept between the focused field and the keyboard. */
  bottomOffset?: number;
  /** Whether the content stays where it is when the keyboard goes. */
  disableScrollOnKeyboardHide?: boolean;
}

export interface KeyboardAvoidingViewProps extends ViewProps {
  /** More room above the keyboard, or less. */
  keyboardVerticalOffset?: number;
}

export interface KeyboardProviderProps {
  children: ReactNode;
}

/** What lets the key that belongs to a control of that role press it, where nobody else sees to it. */
export type GetPressKeyProps = (
  role: Role | undefined,
  press: (event: GestureResponderEvent) => void,
) => object;

/** Gives what must hear that a text input has the focus. The keyboard then goes when the input does. */
export type UseKeyboardEnd = () => () => void;

export { KeyboardAwareScrollView, KeyboardProvider } from 'react-native-keyboard-controller';

/** A text input within a sheet, which makes room for the keyboard. */
export { BottomSheetTextInput as SheetTextInput } from '@gorhom/bottom-sheet';

/** Ends above the keyboard, wherever it lies on the screen. */
export function KeyboardAvoidingView(props: KeyboardAvoidingViewProps) {
  return <PlatformKeyboardAvoidingView behavior="padding" automaticOffset {...props} />;
}

export const useIsKeyboardShown = () => useKeyboardState(({ isVisible }) => isVisible);

/** Phones press what has focus by themselves. */
export const getPressKeyProps: GetPressKeyProps = () => ({});

/** Android hands the focus of an input that has gone to the next one that it finds, and the open keyboard with it. */
export const useKeyboardEnd: UseKeyboardEnd = () => {
  const input = useRef<HostInstance>(undefined);
  useLayoutEffect(() => () => TextInput.State.blurTextInput(input.current), []);
  return () => {
    input.current = TextInput.State.currentlyFocusedInput();
  };
};
