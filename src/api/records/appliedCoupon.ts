import { z } from 'zod';

export const appliedCouponSchema = z.object({
  coupon_id: z.int(),
  coupon_code: z.string(),
  /** Cents. */
  coupon_value: z.int(),
});

export type AppliedCoupon = z.infer<typeof appliedCouponSchema>;
