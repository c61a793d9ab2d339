import type { TransactionType } from '../../src/api/enumerations/payments';
import type { TransactionRecord } from '../store/records';
import type { Store } from '../store/store';

interface TransactionFilters {
  types: string[];
  since: string | null;
  until: string | null;
}

/** The transaction types of each filter. `side` separates sent from received transfers between wallets. */
const KINDS: Record<string, { types: TransactionType[]; side?: 'from_id' | 'to_id' }[]> = {
  pay_in: [{ types: ['PayIn', 'BankWirePayIn'] }, { types: ['WalletToWallet'], side: 'from_id' }],
  received_wtw: [{ types: ['WalletToWallet'], side: 'to_id' }],
  refund: [{ types: ['Refund', 'CheckoutRefund', 'WalletToWalletRefund'] }],
  pay_out: [{ types: ['PayOut'] }],
  pay_out_refund: [{ types: ['PayOutRefund'] }],
  recharge: [{ types: ['Recharge'] }],
};

/** A user's transactions, newest first. */
export function listTransactions(
  store: Store,
  userId: number,
  { types, since, until }: TransactionFilters,
): TransactionRecord[] {
  const kinds = types.flatMap((name) => KINDS[name] ?? []);
  return store.transactions
    .filter(
      (transaction) =>
        transaction.user_id === userId &&
        (types.length === 0 ||
          kinds.some(
            (kind) =>
              kind.types.includes(transaction.type) && (!kind.side || transaction[kind.side] === userId),
          )) &&
        (!since || transaction.created_at >= since) &&
        (!until || transaction.created_at <= until),
    )
    .sort((a, b) => b.created_at.localeCompare(a.created_at) || b.id - a.id);
}

/**
 * Whether a transaction belongs to a completed delivery. The owner's payment counts even if it was made for an earlier
 * offer or, on prepaid rides, before there was an offer.
 */
export function hasInvoice(store: Store, { user_id, ride_id, offer_id }: TransactionRecord): boolean {
  const ride = store.rides.get(ride_id);
  return ride?.state === 'completed' && (ride.owner_id === user_id || ride.accepted_offer_id === offer_id);
}
