import type { User } from '@/api/records/user';
import { computeProfileCompletion } from './profileCompletion';

const document = (mangopay_type: string, state: string) => ({ mangopay_type, state });

const COMPLETE = {
  role: 'customer',
  gender: 'F',
  firstname: 'Léa',
  lastname: 'Petit',
  birthdate: '1990-01-31',
  nationality: 'FR',
  email: 'lea@velmaro.test',
  phone: '+33600000003',
  avatar: 'lea',
  bank_account_id: 3,
  documents: [document('IDENTITY_PROOF', 'succeeded')],
};

const COMPANY = {
  ...COMPLETE,
  role: 'company_owner',
  company: { siret: '12345678200010', vat_number: 'FR12345678200', legal_status: 'business' },
  documents: ['IDENTITY_PROOF', 'REGISTRATION_PROOF', 'DRIVING_LICENCE', 'PRO_INSURANCE'].map((type) =>
    document(type, 'succeeded'),
  ),
};

test.each([
  ['a customer with everything', COMPLETE, 100],
  ['a shop without a picture', { ...COMPLETE, role: 'shop_owner', avatar: null }, 90],
  ['an identity that is examined', { ...COMPLETE, documents: [document('IDENTITY_PROOF', 'asked')] }, 90],
  [
    'an identity that was validated before a refusal',
    { ...COMPLETE, documents: [...COMPLETE.documents, document('IDENTITY_PROOF', 'failed')] },
    100,
  ],
  ['a company with everything', COMPANY, 100],
  ['a company without a VAT number', { ...COMPANY, company: { ...COMPANY.company, vat_number: '' } }, 94],
  [
    'a company that owes no VAT',
    { ...COMPANY, company: { ...COMPANY.company, vat_number: null, subject_to_vat: false } },
    100,
  ],
  ['a company owner without a company', { ...COMPANY, company: null }, 82],
  ['somebody of the staff', { ...COMPLETE, role: 'admin' }, 0],
])('the profile of %s is complete to %s percent', (_, user, percentage) => {
  expect(computeProfileCompletion(user as unknown as User)).toBe(percentage);
});
