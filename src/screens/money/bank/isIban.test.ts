import { isIban } from './isIban';

test.each([
  ['in fours', 'FR76 3000 6000 0112 3456 7890 189', true],
  ['in one piece and small letters', 'fr7630006000011234567890189', true],
  ['with letters among its digits', 'FR14 2004 1010 0505 0001 3M02 606', true],
  ['of a Belgian bank', 'BE71 0961 2345 6769', true],
  ['with one wrong digit', 'FR76 3000 6000 0112 3456 7890 188', false],
  ['with two digits exchanged', 'FR76 3000 6000 0112 3456 7809 189', false],
  ['whose end is missing', 'FR76 3000 6000 0112 3456 7890 1', false],
  ['that a bank of another country would have', 'DE76 3000 6000 0112 3456 7890 189', false],
  ['without country', '7630 0060 0001 1234 5678 9018 9', false],
])('an IBAN %s', (_what, text, expected) => {
  expect(isIban(text)).toBe(expected);
});
