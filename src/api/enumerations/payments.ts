export const TRANSACTION_TYPES = [
  'PayOut',
  'PayIn',
  /** The payment of a ride by bank transfer. A bank transfer that fills the wallet is a "Recharge". */
  'BankWirePayIn',
  'WalletToWallet',
  'Refund',
  'WalletToWalletRefund',
  'PayOutRefund',
  'CheckoutRefund',
  'Recharge',
] as const;
export type TransactionType = (typeof TRANSACTION_TYPES)[number];

export const TRANSACTION_TYPE_FILTERS = [
  'pay_in',
  'received_wtw',
  'refund',
  'pay_out',
  'pay_out_refund',
  'recharge',
] as const;
export type TransactionTypeFilter = (typeof TRANSACTION_TYPE_FILTERS)[number];

export const PAYMENT_METHODS = ['credit_card', 'floa4x', 'wallet'] as const;
export type PaymentMethod = (typeof PAYMENT_METHODS)[number];

export const PAYMENT_STATUSES = ['created', 'succeeded', 'failed', 'canceled'] as const;
export type PaymentStatus = (typeof PAYMENT_STATUSES)[number];

export const MANGOPAY_PAYMENTS = ['CARD'] as const;

export const MANGOPAY_STATUSES = ['CREATED', 'SUCCEEDED', 'FAILED'] as const;

export const SALE_CHANNELS = [
  'Desktop',
  'Tablet',
  'Ipad',
  'IPhone',
  'AndroidSmartPhone',
  'SmartPhone',
  'AndroidTablet',
] as const;
export type SaleChannel = (typeof SALE_CHANNELS)[number];

export const GET_CONVERTED_PRICE_FORM = ['ride_owner_price', 'rider_price'] as const;
export type ConvertedPriceSide = (typeof GET_CONVERTED_PRICE_FORM)[number];
