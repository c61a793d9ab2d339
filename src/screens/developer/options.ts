export const BUTTON_COLORS = ['primary', 'secondary', 'tertiary', 'error'] as const;
export const BUTTON_VARIANTS = ['contained', 'outlined', 'shadowed', 'text', 'containedShadowed'] as const;

export const CARD_COLORS = ['default', 'primary', 'secondary', 'warning', 'success', 'error'] as const;
export const CARD_VARIANTS = ['contained', 'outlined'] as const;
export const CARD_SELECTABLE_COLORS = ['default', 'defaultLight'] as const;

export const CHIP_COLORS = [
  'default',
  'defaultLight',
  'primary',
  'secondary',
  'warning',
  'specificDeal',
  'defaultContrasted',
  'process',
  'discreet',
  'amber',
] as const;

/** The states in which the catalogue shows text fields. */
export const FieldKinds = {
  Default: 'default',
  Active: 'active',
  Filled: 'filled',
  Error: 'error',
  Disabled: 'disabled',
  Success: 'success',
} as const;

export type FieldKind = (typeof FieldKinds)[keyof typeof FieldKinds];
