import type { TextFieldColor } from '@/components/fields/FieldFrame';
import type { TextColor } from '@/components/primitives/textStyles';
import { getValueFromText } from '@/forms/fields/textFieldValue';
import type { Translate } from '@/i18n/types';
import { z } from 'zod';

/** The value of a price field in cents, or an empty text once the user has cleared the field. */
export type OfferPrice = number | '' | null | undefined;

export const offerPriceSchema = z.preprocess((price: OfferPrice) => price, z.number().min(0));

export const OFFER_FALLBACK_MIN_PRICE = 500;

const EURO = 100;

/**
 * The lowest price of an offer: half of the recommended price, but at least 5 €. It is never above the recommended
 * price. Without a recommended price there is no minimum.
 */
export function getOfferMinPrice(recommendedValue: number | undefined): number {
  return recommendedValue === undefined
    ? -Infinity
    : Math.min(Math.max(recommendedValue / 2, OFFER_FALLBACK_MIN_PRICE), recommendedValue);
}

export function isBelowOfferMinPrice(price: OfferPrice, recommendedValue: number | undefined): boolean {
  return (price || 0) < getOfferMinPrice(recommendedValue);
}

type OfferPriceState = 'tooLow' | 'lower' | 'low' | 'recommended' | 'high';

/** How a price compares with the recommended one, by the difference in percent. */
export function getOfferPriceState(
  value: number | undefined,
  recommendedValue: number | undefined,
): OfferPriceState {
  if (value === undefined || recommendedValue === undefined) return 'tooLow';
  const difference = ((value - recommendedValue) / recommendedValue) * 100;
  if (difference > 1) return 'high';
  if (difference > -1) return 'recommended';
  if (difference > -5) return 'low';
  return difference >= -50 ? 'lower' : 'tooLow';
}

export const OFFER_PRICE_STATE_COLORS = {
  tooLow: 'error',
  lower: 'error',
  low: 'warning',
  recommended: 'default',
  high: 'success',
} as const satisfies Record<OfferPriceState, TextFieldColor & TextColor>;

/** Reads the first digits of a text as whole euros, 1 € at least. */
export function readOfferPrice(text: string): number | '' {
  const euros = getValueFromText(text, { isNumber: true });
  return typeof euros === 'number' ? Math.max(euros, 1) * EURO : '';
}

/** The message for a price that is empty or below the minimum, with which the form cannot be sent. */
export function getOfferPriceError(
  price: OfferPrice,
  recommendedValue: number | undefined,
  t: Translate,
): string | undefined {
  if (price === '') return t('required', { ns: 'form' });
  const minPrice = liftToOfferMinPrice(price, recommendedValue);
  if (typeof minPrice !== 'number' || minPrice === price) return undefined;
  return t('minNumber', { ns: 'form', min: `${minPrice / EURO} €` });
}

/** Raises a price below the minimum, when the user leaves its field. */
export function liftToOfferMinPrice(price: OfferPrice, recommendedValue: number | undefined): OfferPrice {
  if (price == null || !isBelowOfferMinPrice(price, recommendedValue)) return price;
  return Math.ceil(getOfferMinPrice(recommendedValue) / EURO) * EURO;
}

type OfferPriceFieldButtonsOperation = 'add' | 'remove';

/** The next higher or lower whole euro. */
export function stepOfferPrice(
  price: OfferPrice,
  operation: OfferPriceFieldButtonsOperation,
  recommendedValue: number | undefined,
): OfferPrice {
  const base = typeof price === 'number' ? price : (recommendedValue ?? OFFER_FALLBACK_MIN_PRICE);
  if (operation === 'add') return Math.max((Math.floor(base / EURO) + 1) * EURO, EURO);

  const next = (Math.ceil(base / EURO) - 1) * EURO;
  const isWhole = base % EURO === 0;
  return isWhole && next <= getOfferMinPrice(recommendedValue) ? price : Math.max(next, EURO);
}
