import { formatWithMask } from 'react-native-mask-input';
import { MASKS } from './masks';

test.each([
  ['cardNumber', '41111111111111112', '4111 1111 1111 1111'],
  ['cardNumber', '4111-1111 a1111', '4111 1111 1111'],
  ['yearMonth', '0927', '09/27'],
  ['yearMonth', '12/2030', '12/30'],
  ['yearMonth', '122030', '12/30'],
  ['yearMonth', '12/20', '12/20'],
  ['cardVerificationNumber', '12a34', '123'],
  ['iban', 'fr7611111111111111111111111', 'fr76 1111 1111 1111 1111 1111 111'],
  ['iban', 'PL61109010140000071219812874', 'PL61 1090 1014 0000 0712 1981 2874'],
  ['iban', 'MT84MALT011000012345MTLCAST001S', 'MT84 MALT 0110 0001 2345 MTLC AST0 01S'],
  ['iban', '1'.repeat(35), '1111 1111 1111 1111 1111 1111 1111 1111 11'],
  ['iban', 'FR76 1111é1', 'FR76 1111 1'],
  ['date', '10051990', '10/05/1990'],
  ['date', '1/5/1990', '1/5/1990'],
  ['date', '1/', '1/'],
  ['date', '10/51', '10/51'],
] as const)('the mask "%s" shows %s as %s', (name, text, masked) => {
  expect(formatWithMask({ text, mask: MASKS[name] }).masked).toBe(masked);
});
