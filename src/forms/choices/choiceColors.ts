import type { ColorRole } from '@/components/theme/colors';

export const RADIO_COLORS = {
  default: 'radioDefaultColor',
  primary: 'primary',
  primaryContrast: 'primaryContrast',
} as const satisfies Record<string, ColorRole>;

export type RadioColor = keyof typeof RADIO_COLORS;

export const CHECKBOX_COLORS = {
  primary: 'primary',
  primaryContrast: 'primaryContrast',
  secondary: 'secondary',
  error: 'error',
} as const satisfies Record<string, ColorRole>;

export type CheckboxColor = keyof typeof CHECKBOX_COLORS;
