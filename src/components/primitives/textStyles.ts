import type { TextStyle } from 'react-native';
import type { ColorRole } from '../theme/colors';
import { FontFamily } from '../theme/fonts';

/** Each weight is a font of its own, so texts set `fontFamily` in place of `fontWeight`. */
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

/** Makes all lines equally long, so that no word is alone on the last one. */
export const EVEN_LINES = { textBreakStrategy: 'balanced', lineBreakStrategyIOS: 'push-out' } as const;
/** The same as `EVEN_LINES`, for browsers. */
export const EVEN_LINES_STYLE = { textWrapStyle: 'balance' } as TextStyle;
