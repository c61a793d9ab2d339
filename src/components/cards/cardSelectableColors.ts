import type { ColorRole } from '../theme/colors';

interface CardSelectableRoles {
  border: ColorRole;
  /** Border and texts of a selected card. */
  selected: ColorRole;
  background: ColorRole;
  foreground: ColorRole;
}

export const CARD_SELECTABLE_COLORS = {
  default: {
    border: 'cardSelectableDefaultBorder',
    selected: 'cardSelectableDefaultSelected',
    background: 'cardSelectableDefaultBackground',
    foreground: 'cardSelectableDefaultForeground',
  },
  defaultLight: {
    border: 'cardSelectableDefaultLightBorder',
    selected: 'cardSelectableDefaultLightSelected',
    background: 'cardSelectableDefaultLightBackground',
    foreground: 'cardSelectableDefaultLightForeground',
  },
} as const satisfies Record<string, CardSelectableRoles>;

export type CardSelectableColor = keyof typeof CARD_SELECTABLE_COLORS;
