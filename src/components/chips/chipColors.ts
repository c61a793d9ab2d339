import type { ColorRole } from '../theme/colors';

export const CHIP_COLORS = {
  default: { base: 'chipDefaultBase', contrast: 'chipDefaultContrast' },
  defaultContrasted: { base: 'chipDefaultContrastedBase', contrast: 'chipDefaultContrastedContrast' },
  defaultLight: { base: 'chipDefaultLightBase', contrast: 'chipDefaultLightContrast' },
  primary: { base: 'primary', contrast: 'primaryContrast' },
  secondary: { base: 'secondary', contrast: 'secondaryContrast' },
  warning: { base: 'warning', contrast: 'warningContrast' },
  specificDeal: { base: 'specificDeal', contrast: 'specificDealContrast' },
  process: { base: 'process', contrast: 'processContrast' },
  discreet: { base: 'chipDiscreetBase', contrast: 'chipDiscreetContrast' },
  amber: { base: 'chipAmberBase', contrast: 'chipAmberContrast' },
} as const satisfies Record<string, { base: ColorRole; contrast: ColorRole }>;

export type ChipColor = keyof typeof CHIP_COLORS;

interface ChipLook {
  color?: ChipColor;
  disabled?: boolean;
}

export function getChipBaseColor({ color = 'default', disabled }: ChipLook): ColorRole {
  return disabled ? 'chipDisabledBase' : CHIP_COLORS[color].base;
}

export function getChipContentColor({ color = 'default', disabled }: ChipLook): ColorRole {
  return disabled ? 'chipDisabledContrast' : CHIP_COLORS[color].contrast;
}
