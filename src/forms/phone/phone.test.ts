import { formatWithMask } from 'react-native-mask-input';
import { DEFAULT_PHONE_FIELD_VALUE, type PhoneFieldValue } from './phoneFieldValue';
import { getPhoneNumberMask } from './phoneNumbers';
import { createValue, readTypedPhoneNumber } from './readTypedPhoneNumber';

const show = ({ localNumber, countryCode }: PhoneFieldValue) =>
  formatWithMask({ text: localNumber, mask: getPhoneNumberMask(countryCode) }).masked;

const enter = (text: string, previousValue: PhoneFieldValue) =>
  readTypedPhoneNumber({ text, previousText: show(previousValue), previousValue });

const type = (keys: string, countryCode = 'fr') =>
  [...keys].reduce((value, key) => enter(show(value) + key, value), {
    ...DEFAULT_PHONE_FIELD_VALUE,
    countryCode,
  });

test.each([
  ['fr', '0612345678', '06 12 34 56 78', '+33 6 12 34 56 78'],
  ['be', '0470123456', '0470 12 34 56', '+32 470 12 34 56'],
  ['be', '021234567', '02 123 45 67', '+32 2 123 45 67'],
  ['de', '015123456789', '01512 3456789', '+49 1512 3456789'],
  ['at', '06641234567', '0664 1234567', '+43 664 1234567'],
  ['lu', '621123456', '621 123 456', '+352 621 123 456'],
  ['hu', '06201234567', '06 20 123 4567', '+36 20 123 4567'],
])('typed digit by digit in %s, %s shows as %s', (countryCode, digits, shown, value) => {
  const phone = type(digits, countryCode);
  expect(phone).toEqual({ countryCode, localNumber: digits, value });
  expect(show(phone)).toBe(shown);
});

test.each(['06 12 34 56 78', '+33612345678', '0033 6 12 34 56 78', '+33 (0)6 12 34 56 78'])(
  'a pasted %s is a French number',
  (text) => {
    expect(enter(text, DEFAULT_PHONE_FIELD_VALUE)).toEqual(createValue('0612345678', 'fr'));
  },
);

test('an international number selects its country, typed or pasted', () => {
  const belgian = createValue('0470123456', 'be');
  expect(enter('+32470123456', DEFAULT_PHONE_FIELD_VALUE)).toEqual(belgian);
  expect(type('+32470123456')).toEqual(belgian);
  expect(enter('06 12+32470123456', type('0612'))).toEqual(belgian);
  expect(show(type('+3247'))).toBe('+32 47');
});

test('extra digits are refused, a change of country keeps all digits, and each digit can be deleted', () => {
  expect(type('06123456789').localNumber).toBe('0612345678');
  const german = { ...createValue('015123456789', 'fr') };
  expect(show(german)).toBe('015123456789');
  expect(enter('01512345678', german).localNumber).toBe('01512345678');

  const lithuanian = type('061234567', 'lt');
  expect(show(lithuanian)).toBe('(0-612) 34567');
  const afterArea = type('0612', 'lt');
  expect(enter(show(afterArea).slice(0, -1), afterArea).localNumber).toBe('061');
  expect(enter('06 1234 56 78', createValue('0612345678', 'fr')).localNumber).toBe('061345678');
});
