import type { MarketEvent } from '../events';
import { notEntitled, notPossible } from '../refusals';
import type { UserRecord } from '../store/records';
import type { Store } from '../store/store';
import { writeTransaction } from './wallet';

/** Money leaves for a person's bank only once the papers are in order. */
function canPayOut(store: Store, user: UserRecord): boolean {
  const isValidated = user.kyc_validated || store.companies.get(user.company_id)?.kyc_validated === true;
  return !user.banned_at && isValidated && Boolean(user.bank_account_number) && user.balance > 0;
}

export function beginPayOut(store: Store, user: UserRecord): void {
  if (!canPayOut(store, user)) throw notEntitled();
  if (store.payOuts.has(user.id)) throw notPossible('Un virement est déjà en cours.');
  store.payOuts.add(user.id);
}

/** The bank has answered: the whole balance has gone, or nothing. */
export function endPayOut(store: Store, user: UserRecord): MarketEvent[] {
  store.payOuts.delete(user.id);
  if (store.settings.payouts === 'silent') return [];
  if (store.settings.payouts === 'fail' || !canPayOut(store, user)) {
    return [{ event: 'payout-failed', to: [user.id] }];
  }
  writeTransaction(store, { user_id: user.id, type: 'PayOut', amount: user.balance, from_id: user.id });
  return [{ event: 'payout-succeed', to: [user.id] }];
}

/** The wallet's own bank coordinates, for transfers from outside; they stay the same for ever. */
export function openWalletAccount(user: UserRecord): void {
  if (user.wallet_iban) return;
  const account = `1695800001${String(user.id).padStart(13, '0')}`;
  // "FR00" as digits, behind the account number.
  const check = 98n - (BigInt(`${account}152700`) % 97n);
  user.wallet_iban = `FR${String(check).padStart(2, '0')}${account}`;
  user.wallet_bic = 'VELMFRPP';
}
