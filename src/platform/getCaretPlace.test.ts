import { getCaretPlace } from './getCaretPlace';

/** The caret is the "|" in the text. */
test.each([
  ['a digit typed into the middle', '06 12 3|56 78', '06 12 3|5 67 8'],
  ['a digit typed before a blank', '06 123| 45 67', '06 12 3|4 56 7'],
  ['a blank deleted, which the mask adds again', 'FR76 3000|6000', 'FR76 3000| 6000'],
  [
    'a digit typed into a full number, whose last digit falls out',
    '4111 19|11 1111 1111 1',
    '4111 19|11 1111 1111',
  ],
  ['an international number that becomes a national one', '+336123|45678', '06 12 3|4 56 78'],
  ['a refused letter', '06 a|12', '06| 12'],
  ['a bracket before the first digit', '0|', '(0|'],
  ['everything deleted', '|', '|'],
  ['a decimal that a whole number refuses', '42,5|', '42,|'],
])('the caret keeps its place after %s', (_case, typed, shown) => {
  const caret = typed.indexOf('|');
  const text = shown.replace('|', '');
  expect(getCaretPlace({ typedText: typed.replace('|', ''), caret }, text)).toBe(shown.indexOf('|'));
});
