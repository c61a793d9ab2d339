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
  ['42,50', number, 42, '42'],
  ['1 200.5 €', number, 1200, '1200'],
  [',5', number, 0, ''],
  [',', number, 0, ''],
  ['-', number, undefined, ''],
  ['69 007', digits, '69007', '69007'],
  ['60-70', number, 60, '60'],
  ['25 m3', number, 25, '25'],
  ['m3', number, undefined, ''],
])('"%s" typed into a field of kind %j', (text, kind, value, shown) => {
  expect(getValueFromText(text, kind)).toBe(value);
  expect(getShownText(value)).toBe(shown);
});
