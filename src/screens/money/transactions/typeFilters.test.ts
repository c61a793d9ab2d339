import { TRANSACTION_TYPE_FILTERS } from '@/api/enumerations/payments';
import type { User } from '@/api/records/user';
import { getTypeRows, toggleTypes } from './typeFilters';

test.each([
  [null, 'payIn payOut | walletToWallet refund'],
  ['customer', 'payIn payOut | walletToWallet refund rechargeWallet'],
  ['shop_owner', 'payIn payOut | refund rechargeWallet'],
  ['company_owner', 'payOut | walletToWallet'],
  ['company_driver', 'payIn payOut | walletToWallet refund'],
])('the filters for the role %s are %s', (role, rows) => {
  const groups = getTypeRows(role ? ({ role } as User) : null);
  expect(groups.map((group) => group.map(({ name }) => name).join(' ')).join(' | ')).toBe(rows);
});

test('pressing a half-selected group of types selects all of them, pressing again clears them', () => {
  const transfers = ['pay_out', 'pay_out_refund'] as const;
  const without = toggleTypes(TRANSACTION_TYPE_FILTERS, transfers);
  expect(without).toEqual(['pay_in', 'received_wtw', 'refund', 'recharge']);
  expect(toggleTypes(['pay_out_refund', 'refund'], transfers)).toEqual([
    'pay_out_refund',
    'refund',
    'pay_out',
  ]);
});
