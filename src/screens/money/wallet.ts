import type { User } from '@/api/records/user';

/** Whether money may leave the wallet: the user or their company is known, and so is the account it goes to. */
export function hasPaymentDocumentsValidated({ kyc_validated, company, bank_account_number }: User): boolean {
  return (kyc_validated || company?.kyc_validated === true) && Boolean(bank_account_number);
}

export function canDoPayOut(user: User): boolean {
  return !user.banned_at && hasPaymentDocumentsValidated(user) && user.balance > 0;
}

/** Carriers' companies are paid, they do not pay. */
export function canRechargeWallet({ role }: User): boolean {
  return role === 'customer' || role === 'shop_owner';
}
