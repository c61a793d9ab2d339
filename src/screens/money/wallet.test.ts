import type { User } from '@/api/records/user';
import { areDocumentsBeingChecked, canDoPayOut } from './wallet';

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

const proof = (state: string, mangopay_type = 'IDENTITY_PROOF') => ({ id: 1, mangopay_type, state });

test.each<[string, object, boolean]>([
  ['a sent proof of identity', { documents: [proof('asked')] }, true],
  ['a refused one', { documents: [proof('failed')] }, false],
  ['none', { documents: [] }, false],
  ['a sent one, but no bank account', { documents: [proof('asked')], bank_account_number: null }, false],
  ['a company without registration proof', { company_id: 6, documents: [proof('asked')] }, false],
  [
    'a company that has sent both',
    { company_id: 6, documents: [proof('asked'), proof('new', 'REGISTRATION_PROOF')] },
    true,
  ],
])('whether only the validation is missing for a pay-out: %s', (_, fields, expected) => {
  expect(areDocumentsBeingChecked({ ...payable, ...fields } as User)).toBe(expected);
});
