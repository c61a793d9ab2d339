import type { User } from '@/api/records/user';
import { canDoPayOut } from './wallet';

const payable = { kyc_validated: true, bank_account_number: 'FR76', balance: 1, company: null };

test.each<[string, object, boolean]>([
  ['a verified user with a bank account', {}, true],
  ['a user whose company is verified', { kyc_validated: false, company: { kyc_validated: true } }, true],
  ['a user who is not verified', { kyc_validated: false, company: { kyc_validated: false } }, false],
  ['a user without an account number', { bank_account_number: '' }, false],
  ['a user with an empty wallet', { balance: 0 }, false],
  ['a banned user', { banned_at: '2026-05-01' }, false],
])('whether a pay-out is possible for %s', (_who, fields, expected) => {
  expect(canDoPayOut({ ...payable, ...fields } as User)).toBe(expected);
});
