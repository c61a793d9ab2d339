import { type ColorRole, type Colors, DARK_COLORS, LIGHT_COLORS } from './colors';
import { FontFamily, FONTS_SIZES, getLineHeight } from './fonts';

const SPACING = {
  none: 0,
  xxs: 2,
  xs: 4,
  xsToS: 6,
  s: 8,
  sToStoM: 10,
  sToM: 12,
  m: 16,
  mToL: 20,
  l: 24,
  lToXl: 36,
  xl: 48,
  xlToXxl: 60,
  xxl: 86,
} as const;

const BORDER_RADII = { none: 0, xxs: 2, xs: 4, s: 8, sToM: 12, m: 16, l: 40 } as const;

const Z_INDICES = { front: 1 } as const;

/** The smallest window width of each class of device. */
const BREAKPOINTS = {
  smallPhone: 0,
  mediumPhone: 370,
  largePhone: 450,
  tablet: 744,
  largeTablet: 1024,
} as const;

export type TextVariantName =
  'defaults' | 'heading1' | 'heading2' | 'heading3' | 'bodyLarge' | 'bodySmall' | 'link';

export interface TextVariant {
  fontSize: number;
  lineHeight: number;
  fontFamily?: FontFamily;
  color?: ColorRole;
  textDecorationLine?: 'underline';
}

/** Every other variant extends `defaults`. */
const TEXT_VARIANTS = {
  defaults: { ...getFontMetrics(FONTS_SIZES.default), fontFamily: FontFamily.Regular, color: 'textDefault' },
  heading1: { ...getFontMetrics(FONTS_SIZES.heading1), fontFamily: FontFamily.Medium },
  heading2: { ...getFontMetrics(FONTS_SIZES.heading2), fontFamily: FontFamily.Medium },
  heading3: { ...getFontMetrics(FONTS_SIZES.heading3), fontFamily: FontFamily.Medium },
  bodyLarge: getFontMetrics(FONTS_SIZES.bodyLarge),
  bodySmall: getFontMetrics(FONTS_SIZES.bodySmall),
  link: { ...getFontMetrics(FONTS_SIZES.default), textDecorationLine: 'underline' },
} as const satisfies Record<TextVariantName, TextVariant>;

function getFontMetrics(fontSize: number) {
  return { fontSize, lineHeight: getLineHeight(fontSize) };
}

export type SpacingName = keyof typeof SPACING;
export type BorderRadiusName = keyof typeof BORDER_RADII;
export type ZIndexName = keyof typeof Z_INDICES;
export type DeviceClass = keyof typeof BREAKPOINTS;

export interface Theme {
  colors: Colors;
  spacing: Readonly<Record<SpacingName, number>>;
  borderRadii: Readonly<Record<BorderRadiusName, number>>;
  zIndices: Readonly<Record<ZIndexName, number>>;
  breakpoints: Readonly<Record<DeviceClass, number>>;
  textVariants: Readonly<Record<TextVariantName, TextVariant>>;
}

export function getTheme(isDarkMode: boolean): Theme {
  return {
    colors: isDarkMode ? DARK_COLORS : LIGHT_COLORS,
    spacing: SPACING,
    borderRadii: BORDER_RADII,
    zIndices: Z_INDICES,
    breakpoints: BREAKPOINTS,
    textVariants: TEXT_VARIANTS,
  };
}
