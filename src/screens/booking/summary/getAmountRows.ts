import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';

interface AmountRow {
  /** Key of the label in the texts. */
  name:
    | 'riderPrice'
    | 'fees'
    | 'coupon'
    | 'insurance'
    | 'freeInsurance'
    | 'alreadyPaid'
    | 'walletAmountUsed'
    | 'total'
    | 'refundTotal';
  /** The amount in cents, undefined for what is free. */
  amount: number | undefined;
}

/** The rows of the price: what the owner pays for, what the wallet pays, and the total. */
export function getAmountRows(offer: Offer, { environment }: Pick<Ride, 'environment'>): AmountRow[] {
  const {
    price,
    fees,
    insurance,
    insurance_price = 0,
    price_on_wallet = 0,
    wallet_amount_used = 0,
    price_to_pay = 0,
    checkout_price_to_refund = 0,
  } = offer;
  const coupon = offer.coupon_value ?? 0;
  const isRelocation = environment === 'relocation';
  const isRefund = price_to_pay <= 0 && checkout_price_to_refund > 0;

  const rows: [isShown: boolean, name: AmountRow['name'], amount?: number][] = [
    [true, 'riderPrice', price - fees],
    [true, 'fees', fees],
    [coupon !== 0, 'coupon', -coupon],
    [!isRelocation && Boolean(insurance?.price), 'insurance', insurance?.price],
    [!insurance_price && !isRelocation && environment !== 'grocery', 'freeInsurance'],
    [price_on_wallet > 0, 'alreadyPaid', -price_on_wallet],
    [wallet_amount_used > 0, 'walletAmountUsed', -wallet_amount_used],
    [isRefund, 'refundTotal', checkout_price_to_refund],
    [!isRefund, 'total', price_to_pay],
  ];
  return rows.flatMap(([isShown, name, amount]) => (isShown ? [{ name, amount }] : []));
}
