import { getMissingElements, type MissingElements, type Profile } from './missingElements';

const document = (id: number, mangopay_type: string, state: string) => ({ id, mangopay_type, state });
const NOTHING_MISSING: MissingElements = {
  personalInfos: [],
  companyInfos: [],
  companyDocuments: [],
  bankDetails: [],
};

const COMPANY = {
  address1: '1 rue des Lilas',
  city: 'Paris',
  postal_code: '75011',
  siret: '12345678200010',
  subject_to_vat: true,
  vat_number: 'FR12345678200',
  legal_status: 'business',
};
const MARC = {
  avatar_key: 'marc',
  company_id: 6,
  company: COMPANY,
  bank_account_id: 0,
  ubos: [{ id: 1 }],
  documents: [
    document(1, 'IDENTITY_PROOF', 'succeeded'),
    document(2, 'ARTICLES_OF_ASSOCIATION', 'created'),
    document(3, 'REGISTRATION_PROOF', 'new'),
    document(4, 'DRIVING_LICENCE', 'asked'),
    document(5, 'PRO_INSURANCE', 'succeeded'),
  ],
};
const WITHOUT_OWNERS = { ubos: undefined, documents: MARC.documents.filter(({ id }) => id !== 2) };

test.each<[string, object, Partial<MissingElements>]>([
  ['everything, in part still examined', {}, {}],
  [
    'no picture and no bank account',
    { avatar_key: '', bank_account_id: null },
    { personalInfos: ['avatar'], bankDetails: ['bankAccount'] },
  ],
  [
    'documents refused after others were validated',
    {
      documents: [
        document(12, 'PRO_INSURANCE', 'expired'),
        document(11, 'IDENTITY_PROOF', 'failed'),
        ...MARC.documents,
      ],
    },
    { personalInfos: ['IDENTITY_PROOF'], companyDocuments: ['PRO_INSURANCE'] },
  ],
  ['a company without VAT', { company: { ...COMPANY, subject_to_vat: false, vat_number: null } }, {}],
  ['no owners named', WITHOUT_OWNERS, { companyInfos: ['ubos', 'ARTICLES_OF_ASSOCIATION'] }],
  ['a sole trader', { ...WITHOUT_OWNERS, company: { ...COMPANY, legal_status: 'soletrader' } }, {}],
  ['an address without town', { company: { ...COMPANY, city: '' } }, { companyInfos: ['address'] }],
])('missing elements: %s', (_, changes, missing) => {
  const profile = { ...MARC, ...changes } as unknown as Profile;
  expect(getMissingElements(profile)).toEqual({ ...NOTHING_MISSING, ...missing });
});
