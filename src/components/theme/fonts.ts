/** The names under which the app loader registers the font files. */
export const FontFamily = {
  Regular: 'Euclid-Circular-A-Regular',
  Medium: 'Euclid-Circular-A-Medium',
  SemiBold: 'Euclid-Circular-A-SemiBold',
  Bold: 'Euclid-Circular-A-Bold',
} as const;

export type FontFamily = (typeof FontFamily)[keyof typeof FontFamily];

export const FONTS_SIZES = {
  default: 15,
  heading1: 26,
  heading2: 20,
  heading3: 18,
  bodyLarge: 17,
  bodySmall: 13,
  textInput: 15,
  tabBarLabel: 11,
  quickFilter: 11,
  confirmDeliveryCode: 44,
  rideCheckoutSuccessTitle: 46,
  smallRideTitle: 17,
  smallRideLocationCity: 15,
  smallRideLocationPostalCode: 16,
  smallRidePrice: 18,
  offerPriceSymbol: 24,
  offerPriceTextInput: 20,
  uppercaseChipSmallText: 13,
  uppercaseChipDefaultText: 11,
  labelWithPrice: {
    label: { default: 14, highlighted: 16 },
    price: { default: 15, highlighted: 16 },
  },
} as const;

export const LINE_HEIGHT_RATIO = 1.26;

export function getLineHeight(fontSize: number): number {
  return fontSize * LINE_HEIGHT_RATIO;
}
