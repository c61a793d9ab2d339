import type { TransactionType } from '@/api/enumerations/payments';
import { transformPriceToFormattedPrice } from '@/api/money';
import type { Transaction } from '@/api/records/transaction';

/** Whether the user pays or receives; undefined if the transaction is between other users. */
export type TransactionOperation = 'debit' | 'credit' | undefined;

type Action = 'doneAt' | 'paidAt' | 'receivedAt' | 'refundedAt';

interface TransactionTexts {
  credit: Action;
  debit: Action;
  /** The sign of the amount, if it is the same for both sides of the transaction. */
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

/** Returns the texts of a transaction, undefined for types that a newer server has added. */
const getTexts = ({ type }: Transaction): TransactionTexts | undefined => TEXTS[type];

export function getTransactionOperationForCurrentUser(
  { from_id, to_id }: Transaction,
  userId: number,
): TransactionOperation {
  if (from_id === userId) return 'debit';
  return to_id === userId ? 'credit' : undefined;
}

/** Key of the text before the date, such as "paid on". */
export function getTransactionActionI18nKey(
  transaction: Transaction,
  operation: TransactionOperation,
): Action | undefined {
  const texts = getTexts(transaction);
  // Use one text for both sides of a transfer between a wallet and its owner's bank.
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

/** Returns a price with its sign, such as "+ 25.50 €". */
export function getFormattedTransactionPrice(
  transaction: Transaction,
  operation: TransactionOperation,
): string {
  const amount = transformPriceToFormattedPrice(getTransactionAmount(transaction, operation));
  return [getTransactionSign(transaction, operation), amount, '€'].filter(Boolean).join(' ');
}

/** The carrier receives the sender's payment without the fees. */
function getTransactionAmount(
  { type, amount, price_rider }: Transaction,
  operation: TransactionOperation,
): number {
  return type === 'WalletToWallet' && operation === 'credit' ? (price_rider ?? amount) : amount;
}
