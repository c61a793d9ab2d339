import type { ColorRole } from '../theme/colors';

export const ICON_BUTTON_COLORS = {
  primary: { background: 'primary', icon: 'primaryContrast' },
  secondary: { background: 'secondary', icon: 'secondaryContrast' },
  map: { background: 'white', icon: 'secondaryContrast' },
} as const satisfies Record<string, { background: ColorRole; icon: ColorRole }>;

export type IconButtonColor = keyof typeof ICON_BUTTON_COLORS;
