import type { MarketEvent } from '../events';
import { notEntitled, notPossible } from '../refusals';
import type { UserRecord } from '../store/records';
import type { Store } from '../store/store';
import { writeTransaction } from './wallet';

/** Payouts need validated documents, a bank account and a positive balance. */
function canPayOut(store: Store, user: UserRecord): boolean {
  const isValidated = user.kyc_validated || store.companies.get(user.company_id)?.kyc_validated === true;
  return !user.banned_at && isValidated && Boolean(user.bank_account_number) && user.balance > 0;
}

export function beginPayOut(store: Store, user: UserRecord): void {
  if (!canPayOut(store, user)) throw notEntitled();
  if (store.payOuts.has(user.id)) throw notPossible('Un virement est déjà en cours.');
  store.payOuts.add(user.id);
}

/** Completes a payout, as the setting `payouts` says: transfers the whole balance, or fails. */
export function endPayOut(store: Store, user: UserRecord): MarketEvent[] {
  store.payOuts.delete(user.id);
  if (store.settings.payouts === 'silent') return [];
  if (store.settings.payouts === 'fail' || !canPayOut(store, user)) {
    return [{ event: 'payout-failed', to: [user.id] }];
  }
  writeTransaction(store, { user_id: user.id, type: 'PayOut', amount: user.balance, from_id: user.id });
  return [{ event: 'payout-succeed', to: [user.id] }];
}

/** Gives the wallet its own IBAN for bank transfers into it, unless it has one. */
export function openWalletAccount(user: UserRecord): void {
  if (user.wallet_iban) return;
  const account = `1695800001${String(user.id).padStart(13, '0')}`;
  // The IBAN checksum is calculated from the account number followed by "FR00", in which F is 15 and R is 27.
  const check = 98n - (BigInt(`${account}152700`) % 97n);
  user.wallet_iban = `FR${String(check).padStart(2, '0')}${account}`;
  user.wallet_bic = 'VELMFRPP';
}
