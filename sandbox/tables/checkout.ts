export interface InsurancePlan {
  id: number;
  /** The highest insured value, in whole euros. */
  max: number;
  price: number;
}

export const INSURANCE_PLANS: readonly InsurancePlan[] = [
  { id: 12, max: 500, price: 1250 },
  { id: 7, max: 1000, price: 2000 },
  { id: 9, max: 3000, price: 4900 },
];

interface Coupon {
  id: number;
  code: string;
  /** The discount in cents. An infinite one covers everything that is still due. */
  value: number;
}

export const COUPONS: readonly Coupon[] = [
  { id: 1, code: 'BIENVENUE5', value: 500 },
  { id: 2, code: 'OFFERT', value: Infinity },
];
