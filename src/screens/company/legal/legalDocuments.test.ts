import { getTranslate } from '@/i18n/translate';
import { getLegalDocumentsValidationSchema } from './legalDocuments';

const schema = getLegalDocumentsValidationSchema(getTranslate('form'));
const file = { name: 'licence.pdf', uri: 'file:///licence.pdf' };

beforeEach(() => jest.useFakeTimers({ now: new Date(2027, 4, 10, 23, 59) }));
afterEach(() => jest.useRealTimers());

test.each([
  [1, '', 'Ce champ est requis'],
  [0, '', undefined],
  [0, '31/02/2030', 'Date non valide'],
  [1, '12/2030', 'Date non valide'],
  [1, '10/05/2027', 'Doit être dans le futur'],
  [1, '11/05/2027', undefined],
])(
  'a transport licence with %i files and the expiry date "%s": the error is %s',
  (count, expiryDate, message) => {
    const result = schema.safeParse({
      kbis: { documents: [] },
      transportLicense: { documents: Array(count).fill(file), expiryDate },
      proInsurance: { documents: [] },
      termsOfService: { documents: [], shouldDeleteExistingTermsOfService: false },
    });
    expect(result.error?.issues.map((issue) => issue.message)).toEqual(message && [message]);
  },
);
