export const USER_ROLES = [
  'customer',
  'shop_owner',
  'company_driver',
  'company_owner',
  'admin',
  'superadmin',
  'developer',
] as const;
export type UserRole = (typeof USER_ROLES)[number];

export const CUSTOMER_ROLES = ['sender', 'rider'] as const;
export type CustomerRole = (typeof CUSTOMER_ROLES)[number];

export const USER_GENDERS = ['M', 'F'] as const;
export type UserGender = (typeof USER_GENDERS)[number];

export const LEGAL_STATUSES = ['business', 'soletrader'] as const;
export type LegalStatus = (typeof LEGAL_STATUSES)[number];

export const DELETE_ACCOUNT_REASONS = [
  'already_deleted',
  'ride_running',
  'ride_paid',
  'positive_balance',
  'offer_running',
  'account_too_recent',
] as const;
