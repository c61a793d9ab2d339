import { getTranslate } from '@/i18n/translate';
import { format, subYears, addDays } from 'date-fns';
import {
  getInformationsStepDefaultValues,
  getInformationsStepSchema,
  type InformationsStepValues,
} from './informationsStepData';

type Surroundings = Omit<Parameters<typeof getInformationsStepSchema>[0], 't'>;

const CUSTOMER: Surroundings = { isSignedIn: false, role: 'customer' };
const REQUIRED = 'Ce champ est requis';
const daysBefore18th = (days: number) => format(addDays(subYears(new Date(), 18), days), 'yyyy-MM-dd');

const CAMILLE: InformationsStepValues = {
  ...getInformationsStepDefaultValues(),
  gender: 'F',
  firstname: "Anne-Marie d'Arc",
  lastname: 'Dubois',
  birthdate: daysBefore18th(0),
  password: 'Velmaro1!',
  passwordConfirmation: 'Velmaro1!',
};

/** The first error of each field, which is the one that the form shows. */
function getMessages(values: object, surroundings: Surroundings) {
  const schema = getInformationsStepSchema({ t: getTranslate('form'), ...surroundings });
  const messages: Record<string, string> = {};
  for (const { path, message } of schema.safeParse(values).error?.issues ?? []) {
    messages[path.join('.')] ??= message;
  }
  return messages;
}

test.each<[string, Partial<InformationsStepValues>, Record<string, string>, Surroundings?]>([
  ['18 today', {}, {}],
  [
    '18 tomorrow',
    { birthdate: daysBefore18th(1) },
    { birthdate: 'Vous devez avoir plus de 18 ans pour pouvoir vous inscrire.' },
  ],
  ['no birth date', { birthdate: null }, { birthdate: REQUIRED }],
  ['a digit in a name', { lastname: 'Dubois2' }, { lastname: 'Ne peut contenir que des lettres.' }],
  [
    'two passwords',
    { passwordConfirmation: 'Velmaro2!' },
    { passwordConfirmation: 'Les mots de passe ne correspondent pas' },
  ],
  [
    'no passwords',
    { password: '', passwordConfirmation: '' },
    { password: REQUIRED, passwordConfirmation: REQUIRED },
  ],
  [
    'no passwords, signed in',
    { password: '', passwordConfirmation: '' },
    {},
    { isSignedIn: true, role: 'customer' },
  ],
  ['a shop without a name', {}, { businessName: REQUIRED }, { isSignedIn: false, role: 'shop_owner' }],
  [
    'a company known by its name',
    { businessName: 'Dubois Transports', companyPostalCode: '750' },
    {
      companyLegalStatus: REQUIRED,
      companySiret: REQUIRED,
      companyAddress1: REQUIRED,
      companyPostalCode: 'Format invalide',
      companyCity: REQUIRED,
    },
    { isSignedIn: false, role: 'company_owner' },
  ],
])('errors of the form with %s', (_, changes, messages, surroundings = CUSTOMER) => {
  expect(getMessages({ ...CAMILLE, ...changes }, surroundings)).toEqual(messages);
});

test('a SIRET typed in groups is sent without spaces', () => {
  const schema = getInformationsStepSchema({
    t: getTranslate('form'),
    isSignedIn: false,
    role: 'company_owner',
  });
  const { data } = schema.safeParse({
    ...CAMILLE,
    businessName: 'Dubois Transports',
    companyLegalStatus: 'business',
    companySiret: '123 456 782 00010',
    companyAddress1: '12 rue des Lilas',
    companyPostalCode: '75011',
    companyCity: 'Paris',
  });
  expect(data?.companySiret).toBe('12345678200010');
});
