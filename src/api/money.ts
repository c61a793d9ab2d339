export const CENTS_TO_EUROS_RATIO = 100;

/** Converts the euros of a form to whole cents. Rounding is needed: 19.99 × 100 is not exactly 1999. */
export function transformPriceToApiPrice(euros: number): number {
  return Math.round(euros * CENTS_TO_EUROS_RATIO);
}

/**
 * Converts cents to the euros to show, without the currency sign. Whole euros never have decimals. Other amounts have
 * exactly the given number of decimals, with halves rounded away from zero.
 */
export function transformPriceToFormattedPrice(cents: number, decimals = 2): string {
  if (cents % CENTS_TO_EUROS_RATIO === 0) return String(cents / CENTS_TO_EUROS_RATIO);

  // Round the cents, which are exact, not the euros.
  const unit = 10 ** (2 - decimals);
  const rounded = (Math.sign(cents) * Math.round(Math.abs(cents) / unit) * unit) / CENTS_TO_EUROS_RATIO;
  return rounded.toFixed(decimals);
}
