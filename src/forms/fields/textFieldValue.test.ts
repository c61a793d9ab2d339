import { getShownText, getValueFromText } from './textFieldValue';

const number = { isNumber: true };
const digits = { isNumberButValueIsString: true };

test.each([
  ['075 rue', {}, '075 rue', '075 rue'],
  ['', {}, '', ''],
  ['007', number, 7, '7'],
  [' -12a', number, -12, '-12'],
  ['0', number, 0, ''],
  ['', number, null, ''],
  ['a', number, undefined, ''],
  ['075', digits, '075', '075'],
  ['12a', digits, '12', '12'],
  ['0', digits, '0', '0'],
  ['', digits, '', ''],
  ['a', digits, undefined, ''],
])('"%s" typed into a field of kind %j', (text, kind, value, shown) => {
  expect(getValueFromText(text, kind)).toBe(value);
  expect(getShownText(value)).toBe(shown);
});
