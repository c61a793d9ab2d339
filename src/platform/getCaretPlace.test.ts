import { getCaretPlace } from './getCaretPlace';

/** The caret is the "|" in each text. */
test.each([
  ['a digit typed into the middle', '06 12 |56 78', '06 12 3|56 78', '06 12 3|5 67 8'],
  ['a digit typed before a blank', '06 12| 45 67', '06 123| 45 67', '06 12 3|4 56 7'],
  ['a blank deleted, which the mask adds again', 'FR76 3000 |6000', 'FR76 3000|6000', 'FR76 3000| 6000'],
  [
    'a digit typed into a full number',
    '4111 1|111 1111 1111',
    '4111 19|111 1111 1111',
    '4111 19|11 1111 1111',
  ],
  ['an international number filled in as a national one', '|', '+33612345678|', '06 12 34 56 78|'],
  ['a refused letter', '06 |12', '06 a|12', '06 |12'],
  ['a refused decimal', '42,|', '42,5|', '42,|'],
  ['a comma that ends a whole number in its middle', '1|42', '1,|42', '1,|'],
  ['a bracket before the first digit', '|', '0|', '(0|'],
  ['the last digit deleted', '0|', '|', '|'],
])('the caret keeps its place after %s', (_case, previous, typed, shown) => {
  const [previousText, typedText, text] = [previous, typed, shown].map((part) => part.replace('|', ''));
  const change = { typedText: typedText!, caret: typed.indexOf('|'), previousText: previousText! };
  expect(getCaretPlace(change, text!)).toBe(shown.indexOf('|'));
});
