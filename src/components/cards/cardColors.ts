import type { ColorRole } from '../theme/colors';

export type CardVariant = 'contained' | 'outlined';

interface CardRoles {
  contained: { background: ColorRole; foreground: ColorRole; handle: ColorRole };
  outlined: { border: ColorRole; foreground: ColorRole; handle: ColorRole };
}

export const CARD_COLORS = {
  default: {
    contained: {
      background: 'cardDefaultContainedBackground',
      foreground: 'cardDefaultContainedForeground',
      handle: 'cardDefaultContainedHandle',
    },
    outlined: {
      border: 'cardDefaultOutlinedBorder',
      foreground: 'cardDefaultOutlinedForeground',
      handle: 'cardDefaultOutlinedHandle',
    },
  },
  primary: {
    contained: {
      background: 'cardPrimaryContainedBackground',
      foreground: 'cardPrimaryContainedForeground',
      handle: 'cardPrimaryContainedHandle',
    },
    outlined: {
      border: 'cardPrimaryOutlinedBorder',
      foreground: 'cardPrimaryOutlinedForeground',
      handle: 'cardPrimaryOutlinedHandle',
    },
  },
  secondary: {
    contained: {
      background: 'cardSecondaryContainedBackground',
      foreground: 'cardSecondaryContainedForeground',
      handle: 'cardSecondaryContainedHandle',
    },
    outlined: {
      border: 'cardSecondaryOutlinedBorder',
      foreground: 'cardSecondaryOutlinedForeground',
      handle: 'cardSecondaryOutlinedHandle',
    },
  },
  warning: {
    contained: {
      background: 'cardWarningContainedBackground',
      foreground: 'cardWarningContainedForeground',
      handle: 'cardWarningContainedHandle',
    },
    outlined: {
      border: 'cardWarningOutlinedBorder',
      foreground: 'cardWarningOutlinedForeground',
      handle: 'cardWarningOutlinedHandle',
    },
  },
  success: {
    contained: {
      background: 'cardSuccessContainedBackground',
      foreground: 'cardSuccessContainedForeground',
      handle: 'cardSuccessContainedHandle',
    },
    outlined: {
      border: 'cardSuccessOutlinedBorder',
      foreground: 'cardSuccessOutlinedForeground',
      handle: 'cardSuccessOutlinedHandle',
    },
  },
  error: {
    contained: {
      background: 'cardErrorContainedBackground',
      foreground: 'cardErrorContainedForeground',
      handle: 'cardErrorContainedHandle',
    },
    outlined: {
      border: 'cardErrorOutlinedBorder',
      foreground: 'cardErrorOutlinedForeground',
      handle: 'cardErrorOutlinedHandle',
    },
  },
} as const satisfies Record<string, CardRoles>;

export type CardColor = keyof typeof CARD_COLORS;
