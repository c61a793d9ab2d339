import { apiClient } from '@/api/apiClient';
import { getErrorFromResponse } from '@/api/getErrorFromResponse';
import type { AppliedCoupon } from '@/api/records/payments';
import type { WithTranslation } from '@/i18n/types';

interface CouponArguments {
  rideId: number;
  offerId: number;
  code: string;
}

/** Takes the coupon off the offer's price, on the server at once. */
export async function applyCoupon({
  t,
  ...coupon
}: CouponArguments & WithTranslation): Promise<AppliedCoupon> {
  const response = await apiClient.endpoints.checkout.applyCoupon(coupon);
  if (response.ok) return response.data;
  // Other refusals say nothing of the code: a payment that is being decided, a server that is down.
  const isAboutCode = [404, 422].includes(response.status) && !response.data.code;
  throw isAboutCode ? new Error(t('couponNotFound', { ns: 'commons' })) : getErrorFromResponse(response, t);
}
