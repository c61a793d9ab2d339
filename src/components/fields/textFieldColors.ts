import type { ColorRole } from '../theme/colors';

/** Border colour of a text field by the colour that it is given. */
export const TEXT_FIELD_COLORS = {
  default: 'textFieldDefaultBorderColor',
  primary: 'primary',
  warning: 'warning',
  success: 'success',
  error: 'error',
} as const satisfies Record<string, ColorRole>;

export type TextFieldColor = keyof typeof TEXT_FIELD_COLORS;
