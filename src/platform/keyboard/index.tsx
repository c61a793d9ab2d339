import {
  KeyboardAvoidingView as PlatformKeyboardAvoidingView,
  useKeyboardState,
} from 'react-native-keyboard-controller';
import type { GetPressKeyProps, KeyboardAvoidingViewProps } from './types';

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
