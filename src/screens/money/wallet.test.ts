import type { User } from '@/api/records/user';
import { canDoPayOut } from './wallet';

const payable = { kyc_validated: true, bank_account_number: 'FR76', balance: 1, company: null };

test.each<[string, object, boolean]>([
  ['a known user with a bank account', {}, true],
  ['whose company is known', { kyc_validated: false, company: { kyc_validated: true } }, true],
  ['whom nobody knows', { kyc_validated: false, company: { kyc_validated: false } }, false],
  ['without account number', { bank_account_number: '' }, false],
  ['without money', { balance: 0 }, false],
  ['who is banned', { banned_at: '2026-05-01' }, false],
])('pay-out: %s', (_who, fields, expected) => {
  expect(canDoPayOut({ ...payable, ...fields } as User)).toBe(expected);
});
