import { transformPriceToApiPrice, transformPriceToFormattedPrice } from './money';

test.each([
  [19.99, 1999],
  [20, 2000],
  [0, 0],
])('%p euros are sent as %p cents', (euros, cents) => {
  expect(transformPriceToApiPrice(euros)).toBe(cents);
});

test.each([
  [1500, undefined, '15'],
  [2000, 2, '20'],
  [-1500, undefined, '-15'],
  [0, undefined, '0'],
  [1550, undefined, '15.50'],
  [5, undefined, '0.05'],
  [-250, undefined, '-2.50'],
  [1550, 0, '16'],
  [1250, 0, '13'],
  [-1250, 0, '-13'],
  [1549, 0, '15'],
  [99, 0, '1'],
  [49, 0, '0'],
  [-49, 0, '0'],
])('%p cents with %p decimals show as %p', (cents, decimals, text) => {
  expect(transformPriceToFormattedPrice(cents, decimals)).toBe(text);
});
