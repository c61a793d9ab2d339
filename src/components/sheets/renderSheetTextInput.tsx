import { BottomSheetTextInput } from '@gorhom/bottom-sheet';
import type { TextInputProps } from 'react-native';

/** Tells the sheet around it when the keyboard comes and goes. */
export function renderSheetTextInput(props: TextInputProps) {
  return <BottomSheetTextInput {...props} />;
}
