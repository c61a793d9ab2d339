export const CANCELLATION_STATES = ['waiting_moderation', 'validated'] as const;

export const CANCELLATION_CONTESTATION_ACTION = ['validate', 'contest'] as const;
export type CancellationContestationAction = (typeof CANCELLATION_CONTESTATION_ACTION)[number];

export const CANCELLATION_MODES = ['cancel', 'report_claim', 'other'] as const;

export const OWNER_CANCELLATION_REASONS = [
  'no_news_from_rider',
  'rider_cannot_ride_anymore',
  'i_did_not_agree_with_rider',
  'i_do_not_need_delivery',
  'other_due_to_rider',
] as const;

export const RIDER_CANCELLATION_REASON = [
  'no_news_from_ride_owner',
  'can_not_ride_anymore',
  'i_did_not_agree_with_ride_owner',
  'ride_owner_does_not_need_delivery',
  'other_due_to_ride_owner',
] as const;

export const PRE_PAID_OWNER_CANCELLATION_REASONS = [
  'auto/no_news_from_rider',
  'auto/rider_cannot_ride_anymore',
  'auto/i_want_to_cancel_with_rider',
  'auto/i_do_not_need_delivery',
] as const;

export const PRE_PAID_RIDER_CANCELLATION_REASONS = [
  'auto/can_not_ride_anymore',
  'auto/other_due_to_ride_owner',
] as const;
