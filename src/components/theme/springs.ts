export const SpringConfigPresets = {
  Default: 'default',
  Gentle: 'gentle',
  Wobbly: 'wobbly',
  Stiff: 'stiff',
  Slow: 'slow',
  Molasses: 'molasses',
} as const;

export type SpringConfigPreset = (typeof SpringConfigPresets)[keyof typeof SpringConfigPresets];

export const SPRING_CONFIG_PRESETS = {
  default: { mass: 1, damping: 14, stiffness: 120 },
  gentle: { mass: 1, damping: 20, stiffness: 120 },
  wobbly: { mass: 1, damping: 5, stiffness: 200 },
  stiff: { mass: 1, damping: 20, stiffness: 210 },
  slow: { mass: 1, damping: 60, stiffness: 280 },
  molasses: { mass: 1, damping: 120, stiffness: 280 },
} as const satisfies Record<SpringConfigPreset, { mass: number; damping: number; stiffness: number }>;
