import { useLayoutEffect, useRef } from 'react';
import { type HostInstance, TextInput } from 'react-native';
import {
  KeyboardAvoidingView as PlatformKeyboardAvoidingView,
  useKeyboardState,
} from 'react-native-keyboard-controller';
import type { GetPressKeyProps, KeyboardAvoidingViewProps, UseKeyboardEnd } from './types';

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
