import type { ViewStyle } from 'react-native';
import type { ColorRole } from '../theme/colors';
import type { Theme } from '../theme/theme';

interface Palette {
  base: ColorRole;
  contrast: ColorRole;
  icon?: ColorRole;
}

export const BUTTONS_COLORS = {
  primary: { regular: { base: 'buttonPrimaryBase', contrast: 'buttonPrimaryContrast' } },
  secondary: {
    regular: { base: 'secondary', contrast: 'secondaryContrast' },
    disabled: { base: 'buttonSecondaryDisabledBase', contrast: 'buttonSecondaryDisabledContrast' },
  },
  tertiary: {
    regular: {
      base: 'buttonTertiaryBase',
      contrast: 'buttonTertiaryContrast',
      icon: 'buttonTertiaryIconContrast',
    },
  },
  error: { regular: { base: 'error', contrast: 'errorContrast' } },
} as const satisfies Record<string, { regular: Palette; disabled?: Palette }>;

export type ButtonColor = keyof typeof BUTTONS_COLORS;

export type ButtonVariant = 'text' | 'contained' | 'outlined' | 'shadowed' | 'containedShadowed';

interface ButtonLook {
  color?: ButtonColor;
  variant?: ButtonVariant;
  disabled?: boolean;
}

const DISABLED_OPACITY = 0.4;

function getPalette({ color = 'primary', disabled }: ButtonLook): Palette {
  const palettes: { regular: Palette; disabled?: Palette } = BUTTONS_COLORS[color];
  return (disabled && palettes.disabled) || palettes.regular;
}

export function getButtonColorStyle({
  theme,
  ...look
}: ButtonLook & { theme: Pick<Theme, 'colors'> }): ViewStyle {
  const palette = getPalette(look);
  const base = theme.colors[palette.base];
  const contrast = theme.colors[palette.contrast];
  const shadow = { shadowColor: base, shadowOpacity: 0.31, shadowRadius: 6 };
  const dimmed = look.disabled ? { opacity: DISABLED_OPACITY } : {};

  switch (look.variant) {
    case 'contained':
      return { backgroundColor: base, ...dimmed };
    case 'outlined':
      return { borderWidth: 1, borderColor: base, ...dimmed };
    case 'shadowed':
      return look.disabled ? dimmed : { backgroundColor: contrast, ...shadow, elevation: 3 };
    case 'containedShadowed':
      return look.disabled
        ? { backgroundColor: base, ...dimmed }
        : { backgroundColor: base, ...shadow, elevation: 6 };
    default:
      return dimmed;
  }
}

export function getButtonContentColors(look: ButtonLook): { contentColor: ColorRole; iconColor: ColorRole } {
  const { base, contrast, icon } = getPalette(look);
  const isFilled = look.variant === 'contained' || look.variant === 'containedShadowed';
  const contentColor = isFilled ? contrast : base;
  return { contentColor, iconColor: icon ?? contentColor };
}
