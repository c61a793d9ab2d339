import type { User } from '@/api/records/user';

/** Whether a pay-out is possible: the user or the company has been verified, and the bank account is known. */
export function hasPaymentDocumentsValidated({ kyc_validated, company, bank_account_number }: User): boolean {
  return (kyc_validated || company?.kyc_validated === true) && Boolean(bank_account_number);
}

export function canDoPayOut(user: User): boolean {
  return !user.banned_at && hasPaymentDocumentsValidated(user) && user.balance > 0;
}

/** Companies of carriers cannot top up the wallet: they only receive money. */
export function canRechargeWallet({ role }: User): boolean {
  return role === 'customer' || role === 'shop_owner';
}
