import { INVALID, invalidFields, notPossible } from '../refusals';
import type { CheckoutAmounts, OfferRecord } from '../store/records';
import type { Store } from '../store/store';
import { COUPONS, INSURANCE_PLANS, type InsurancePlan } from '../tables/checkout';

/** What the owner has to pay for an offer, and from where the money comes. */
export function getCheckoutAmounts(store: Store, offer: OfferRecord): CheckoutAmounts {
  if (offer.booked_amounts) return offer.booked_amounts;
  const { price_on_wallet, owner_id } = store.rides.require(offer.ride_id);
  const insurance_price = findInsurance(offer)?.price ?? 0;
  const total = offer.price + insurance_price;
  // An unlimited coupon covers only what is still due, so that it causes no refund of money paid earlier.
  const payable = offer.coupon?.value === Infinity ? Math.max(0, total - price_on_wallet) : total;
  const coupon_value = Math.min(offer.coupon?.value ?? 0, payable);
  const due = total - coupon_value - price_on_wallet;
  const wallet_amount_used = Math.max(0, Math.min(store.users.require(owner_id).balance, due));
  return {
    insurance_price,
    coupon_value,
    price_on_wallet,
    wallet_amount_used,
    price_to_pay: Math.max(0, due - wallet_amount_used),
    checkout_price_to_refund: Math.max(0, -due),
  };
}

export function findInsurance({ insurance_id }: OfferRecord): InsurancePlan | undefined {
  return INSURANCE_PLANS.find(({ id }) => id === insurance_id);
}

export function chooseInsurance(store: Store, offer: OfferRecord, insuranceId: number | null): void {
  requireUnbooked(offer);
  if (insuranceId !== null) {
    if (store.rides.require(offer.ride_id).environment === 'relocation') throw notPossible();
    if (!INSURANCE_PLANS.some(({ id }) => id === insuranceId)) throw invalidFields({ insurance_id: INVALID });
  }
  offer.insurance_id = insuranceId;
}

/** Sets the coupon of an offer, replacing an earlier one. */
export function applyCoupon(offer: OfferRecord, code: string): void {
  requireUnbooked(offer);
  const coupon = COUPONS.find((candidate) => candidate.code === code.toUpperCase());
  if (!coupon) throw invalidFields({ code: INVALID });
  offer.coupon = coupon;
}

function requireUnbooked({ state }: OfferRecord): void {
  if (state !== 'created' && state !== 'without_price') throw notPossible();
}
