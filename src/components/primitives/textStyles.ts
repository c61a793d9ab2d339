import type { TextStyle } from 'react-native';
import type { ColorRole } from '../theme/colors';
import { FontFamily } from '../theme/fonts';

/** A text's weight is its face. */
export const TEXT_FONT_FAMILIES = {
  regular: FontFamily.Regular,
  medium: FontFamily.Medium,
  semiBold: FontFamily.SemiBold,
  bold: FontFamily.Bold,
} as const;

export type TextFontFamily = keyof typeof TEXT_FONT_FAMILIES;

export const TEXT_COLORS = {
  default: 'textDefault',
  highlighted: 'textHighlighted',
  discreet: 'textDiscreet',
  primary: 'primary',
  primaryContrast: 'primaryContrast',
  primaryHighlighted: 'textPrimaryHighlighted',
  warning: 'warning',
  error: 'error',
  errorContrast: 'errorContrast',
  success: 'success',
} as const satisfies Record<string, ColorRole>;

export type TextColor = keyof typeof TEXT_COLORS;

/** Fills all lines alike, so that no word stands alone on the last one. */
export const EVEN_LINES = { textBreakStrategy: 'balanced', lineBreakStrategyIOS: 'push-out' } as const;
/** Browsers know another name for it. */
export const EVEN_LINES_STYLE = { textWrapStyle: 'balance' } as TextStyle;
