import {
  getOfferMinPrice,
  getOfferPriceState,
  liftToOfferMinPrice,
  readOfferPrice,
  stepOfferPrice,
} from './offerPrice';

test.each([
  [1011, 1000, 'high'],
  [1010, 1000, 'recommended'],
  [991, 1000, 'recommended'],
  [990, 1000, 'low'],
  [951, 1000, 'low'],
  [950, 1000, 'lower'],
  [500, 1000, 'lower'],
  [499, 1000, 'tooLow'],
  [1000, undefined, 'tooLow'],
  [0, 0, 'tooLow'],
  [500, 0, 'high'],
])('%s cents, with %s recommended, count as "%s"', (value, recommended, state) => {
  expect(getOfferPriceState(value, recommended)).toBe(state);
});

test('the minimum is half of what is recommended, 5 € at least and never more than what is recommended', () => {
  expect([3000, 1001, 1000, 600, 450].map(getOfferMinPrice)).toEqual([1500, 500.5, 500, 500, 450]);
});

test.each([
  ['12', 1200],
  ['12.5', 1200],
  [' 12abc', 1200],
  ['0', 100],
  ['-3', 100],
  ['', ''],
  ['abc', ''],
])('the text "%s" is read as %s', (text, price) => {
  expect(readOfferPrice(text)).toBe(price);
});

test.each([
  [300, 1001, 600],
  ['', 1000, 500],
  [500, 1000, 500],
  [undefined, 1000, undefined],
  [1, undefined, 1],
] as const)('leaving the field turns %s, with %s recommended, into %s', (price, recommended, result) => {
  expect(liftToOfferMinPrice(price, recommended)).toBe(result);
});

test.each([
  ['add', 1200, 1000, 1300],
  ['add', 1250, 1000, 1300],
  ['add', '', 1250, 1300],
  ['add', '', 1200, 1300],
  ['remove', 1300, 1000, 1200],
  ['remove', 1250, 1000, 1200],
  ['remove', 600, 1000, 600],
  ['remove', 620, 1220, 600],
  ['remove', 100, undefined, 100],
  ['add', '', undefined, 600],
] as const)(
  'the button "%s" turns %s, with %s recommended, into %s',
  (operation, price, recommended, result) => {
    expect(stepOfferPrice(price, operation, recommended)).toBe(result);
  },
);
