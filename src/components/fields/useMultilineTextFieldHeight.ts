import { TEXT_FIELD_VERTICAL_PADDING } from './textFieldConstants';
import { FONTS_SIZES, getLineHeight } from '../theme/fonts';
import { useTheme } from '../theme/useTheme';

/** The height of a text field that shows this many lines. */
export function useMultilineTextFieldHeight(lines = 2): number {
  const { spacing } = useTheme();
  return 2 * spacing[TEXT_FIELD_VERTICAL_PADDING] + lines * getLineHeight(FONTS_SIZES.textInput);
}
