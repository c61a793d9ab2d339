import { findInsurance, getCheckoutAmounts } from '../rules/checkout';
import type { OfferRecord } from '../store/records';
import type { Store } from '../store/store';

/** The payment details of an offer, which only the ride's owner may see. */
export function viewCheckout(store: Store, offer: OfferRecord) {
  const insurance = findInsurance(offer);
  const { coupon_value, ...amounts } = getCheckoutAmounts(store, offer);
  return {
    insurance: insurance ? { code: insurance.id, price: insurance.price, max: insurance.max } : null,
    ...viewCoupon(offer, coupon_value),
    ...amounts,
  };
}

export function viewCoupon({ coupon }: OfferRecord, value: number) {
  return {
    coupon_id: coupon?.id ?? null,
    coupon_code: coupon?.code ?? null,
    coupon_value: coupon && value,
  };
}
