import type { User } from '@/api/records/user';
import { getTranslate } from '@/i18n/translate';
import {
  getLockedFields,
  getPersonalInformationsDefaultValues,
  getPersonalInformationsFormSchema,
} from './personalInformations';

const proof = (id: number, state: string, deny_reason: string | null = null) => ({
  id,
  mangopay_type: 'IDENTITY_PROOF',
  state,
  deny_reason,
});
const PROVED = ['firstname', 'lastname', 'birthdate', 'nationality'];

const LEA = {
  role: 'customer',
  gender: 'F',
  firstname: "Anne-Marie d'Arc ",
  lastname: 'Petit',
  birthdate: '1990-01-31',
  nationality: 'BE',
  email: 'lea@velmaro.test',
  business_name: null,
  kyc_validated: false,
  documents: [],
} as unknown as User;

test.each([
  ['no proof', false, [], []],
  ['a proof that is examined', false, [proof(1, 'asked')], []],
  [
    'a proof and a newer one that cannot be read',
    false,
    [proof(1, 'succeeded'), proof(2, 'failed', 'UNREADABLE')],
    PROVED,
  ],
  [
    'a proof and a newer one that names somebody else',
    true,
    [proof(1, 'succeeded'), proof(2, 'failed', 'DOCUMENT_DO_NOT_MATCH_USER_DATA')],
    ['gender', 'business_name'],
  ],
])('locked fields with %s', (_, kyc_validated, documents, locked) => {
  expect(getLockedFields({ kyc_validated, documents: documents as unknown as User['documents'] })).toEqual(
    locked,
  );
});

function check(user: User, changes: object = {}) {
  const schema = getPersonalInformationsFormSchema({ t: getTranslate('form'), user });
  const { data, error } = schema.safeParse({ ...getPersonalInformationsDefaultValues(user), ...changes });
  return data ?? Object.fromEntries(error!.issues.map(({ path, message }) => [path.join('.'), message]));
}

test('names may have hyphens and apostrophes, and the nationality is sent as a country code', () => {
  expect(check(LEA)).toEqual({
    gender: 'F',
    firstname: "Anne-Marie d'Arc",
    lastname: 'Petit',
    birthdate: '1990-01-31',
    nationality: 'be',
    email: 'lea@velmaro.test',
    identityType: 'ci',
    identityDocument: [],
  });
});

test('locked fields are neither validated nor sent', () => {
  const user = {
    ...LEA,
    firstname: 'Lé4',
    birthdate: null,
    gender: null,
    kyc_validated: true,
    documents: [proof(1, 'succeeded')],
  } as unknown as User;
  expect(check(user)).toEqual({ email: 'lea@velmaro.test', identityType: 'ci', identityDocument: [] });
});

test('missing and invalid fields have errors', () => {
  const REQUIRED = 'Ce champ est requis';
  const user = { ...LEA, role: 'shop_owner', gender: null, birthdate: null } as User;
  expect(check(user, { lastname: 'Petit2', identityDocument: [{}, {}, {}, {}] })).toEqual({
    gender: REQUIRED,
    birthdate: REQUIRED,
    lastname: 'Ne peut contenir que des lettres.',
    business_name: REQUIRED,
    identityDocument: '3 fichiers maximum',
  });
});
