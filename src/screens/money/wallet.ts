import type { User } from '@/api/records/user';
import { getIsDocumentSubmitted, getLatestDocument } from '../account/documents/userDocuments';

/** Whether a pay-out is possible: the user or the company has been verified, and the bank account is known. */
export function hasPaymentDocumentsValidated({ kyc_validated, company, bank_account_number }: User): boolean {
  return (kyc_validated || company?.kyc_validated === true) && Boolean(bank_account_number);
}

/** Whether the user has given all that a pay-out needs, so that only the validation of the documents is missing. */
export function areDocumentsBeingChecked({ company_id, documents, bank_account_number }: User): boolean {
  const types = company_id
    ? (['IDENTITY_PROOF', 'REGISTRATION_PROOF'] as const)
    : (['IDENTITY_PROOF'] as const);
  return (
    Boolean(bank_account_number) &&
    types.every((type) => getIsDocumentSubmitted(getLatestDocument({ documents, type })))
  );
}

export function canDoPayOut(user: User): boolean {
  return !user.banned_at && hasPaymentDocumentsValidated(user) && user.balance > 0;
}

/** Companies of carriers cannot top up the wallet: they only receive money. */
export function canRechargeWallet({ role }: User): boolean {
  return role === 'customer' || role === 'shop_owner';
}
