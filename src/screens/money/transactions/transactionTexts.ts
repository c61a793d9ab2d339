import type { TransactionType } from '@/api/enumerations/payments';
import { transformPriceToFormattedPrice } from '@/api/money';
import type { Transaction } from '@/api/records/transaction';

/** On which side of a transaction the user is; nothing when it names somebody else. */
export type TransactionOperation = 'debit' | 'credit' | undefined;

type Action = 'doneAt' | 'paidAt' | 'receivedAt' | 'refundedAt';

interface TransactionTexts {
  credit: Action;
  debit: Action;
  /** Where the side does not tell it. */
  sign?: '+' | '-';
}

const TEXTS: Record<TransactionType, TransactionTexts> = {
  PayOut: { credit: 'doneAt', debit: 'doneAt', sign: '-' },
  PayOutRefund: { credit: 'doneAt', debit: 'doneAt', sign: '+' },
  Recharge: { credit: 'doneAt', debit: 'doneAt', sign: '+' },
  PayIn: { credit: 'paidAt', debit: 'paidAt' },
  BankWirePayIn: { credit: 'paidAt', debit: 'paidAt' },
  Refund: { credit: 'refundedAt', debit: 'paidAt' },
  WalletToWalletRefund: { credit: 'refundedAt', debit: 'refundedAt' },
  WalletToWallet: { credit: 'receivedAt', debit: 'paidAt' },
  CheckoutRefund: { credit: 'refundedAt', debit: 'refundedAt' },
};

/** The server may come to know other types. */
const getTexts = ({ type }: Transaction): TransactionTexts | undefined => TEXTS[type];

export function getTransactionOperationForCurrentUser(
  { from_id, to_id }: Transaction,
  userId: number,
): TransactionOperation {
  if (from_id === userId) return 'debit';
  return to_id === userId ? 'credit' : undefined;
}

/** What the date of a transaction stands for. */
export function getTransactionActionI18nKey(
  transaction: Transaction,
  operation: TransactionOperation,
): Action | undefined {
  const texts = getTexts(transaction);
  // What happens between a wallet and its owner's bank is told alike from both sides.
  return texts?.sign ? texts.credit : operation && texts?.[operation];
}

export function getTransactionSign(
  transaction: Transaction,
  operation: TransactionOperation,
): '+' | '-' | undefined {
  return (
    getTexts(transaction)?.sign ?? (operation && { credit: '+' as const, debit: '-' as const }[operation])
  );
}

/** "+ 25.50 €" */
export function getFormattedTransactionPrice(
  transaction: Transaction,
  operation: TransactionOperation,
): string {
  const amount = transformPriceToFormattedPrice(getTransactionAmount(transaction, operation));
  return [getTransactionSign(transaction, operation), amount, '€'].filter(Boolean).join(' ');
}

/** Of what a sender pays, the carrier receives a part. */
function getTransactionAmount(
  { type, amount, price_rider }: Transaction,
  operation: TransactionOperation,
): number {
  return type === 'WalletToWallet' && operation === 'credit' ? (price_rider ?? amount) : amount;
}
