import type { TransactionType } from '@/api/enumerations/payments';
import type { Transaction } from '@/api/records/transaction';
import {
  getFormattedTransactionPrice,
  getTransactionActionI18nKey,
  getTransactionOperationForCurrentUser,
} from './transactionTexts';

const SENDER = 1;
const CARRIER = 2;

/** Returns the price and the text that a user sees. The sender pays 45 €, of which the carrier receives 39.99 €. */
function getShownTexts(type: TransactionType, userId: number) {
  const transaction = {
    type,
    amount: 4500,
    price_rider: 3999,
    from_id: SENDER,
    to_id: CARRIER,
  } as Transaction;
  const operation = getTransactionOperationForCurrentUser(transaction, userId);
  return [
    getFormattedTransactionPrice(transaction, operation),
    getTransactionActionI18nKey(transaction, operation),
  ];
}

test.each<[TransactionType, paid: [string, string], received: [string, string]]>([
  ['PayOut', ['- 45 €', 'doneAt'], ['- 45 €', 'doneAt']],
  ['PayOutRefund', ['+ 45 €', 'doneAt'], ['+ 45 €', 'doneAt']],
  ['Recharge', ['+ 45 €', 'doneAt'], ['+ 45 €', 'doneAt']],
  ['PayIn', ['- 45 €', 'paidAt'], ['+ 45 €', 'paidAt']],
  ['BankWirePayIn', ['- 45 €', 'paidAt'], ['+ 45 €', 'paidAt']],
  ['Refund', ['- 45 €', 'paidAt'], ['+ 45 €', 'refundedAt']],
  ['WalletToWalletRefund', ['- 45 €', 'refundedAt'], ['+ 45 €', 'refundedAt']],
  ['WalletToWallet', ['- 45 €', 'paidAt'], ['+ 39.99 €', 'receivedAt']],
  ['CheckoutRefund', ['- 45 €', 'refundedAt'], ['+ 45 €', 'refundedAt']],
])('%s has a text and a sign for each side', (type, paid, received) => {
  expect(getShownTexts(type, SENDER)).toEqual(paid);
  expect(getShownTexts(type, CARRIER)).toEqual(received);
});

test('a transaction of unknown type or between other users shows only its amount', () => {
  expect(getShownTexts('PayIn', 3)).toEqual(['45 €', undefined]);
  expect(getShownTexts('Unheard' as TransactionType, 3)).toEqual(['45 €', undefined]);
});
