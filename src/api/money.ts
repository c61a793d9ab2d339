export const CENTS_TO_EUROS_RATIO = 100;

/** Euros of a form to whole cents: 19.99 is 1999, although 19.99 × 100 is not. */
export function transformPriceToApiPrice(euros: number): number {
  return Math.round(euros * CENTS_TO_EUROS_RATIO);
}

/**
 * Cents to euros as they are shown, without currency sign. Whole euros never have decimals, other amounts have
 * exactly the given number, halves rounded away from zero.
 */
export function transformPriceToFormattedPrice(cents: number, decimals = 2): string {
  if (cents % CENTS_TO_EUROS_RATIO === 0) return String(cents / CENTS_TO_EUROS_RATIO);

  // Rounding happens on cents, which are exact; euros are not.
  const unit = 10 ** (2 - decimals);
  const rounded = (Math.sign(cents) * Math.round(Math.abs(cents) / unit) * unit) / CENTS_TO_EUROS_RATIO;
  return rounded.toFixed(decimals);
}
