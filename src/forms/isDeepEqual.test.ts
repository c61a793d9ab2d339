import { isDeepEqual } from './isDeepEqual';

test.each([
  [{ a: [1, { b: null }] }, { a: [1, { b: null }] }, true],
  [{ a: 1, b: undefined }, { a: 1 }, true],
  [{ a: null }, {}, false],
  [[1, 2], [1], false],
  [[], {}, false],
  [new Date(5), new Date(5), true],
  [new Date(5), new Date(6), false],
  [[/\d/], [/\w/], false],
  [new File(['a'], 'a'), new File(['b'], 'b'), false],
])('%j and %j are equal: %s', (first, second, isEqual) => {
  expect(isDeepEqual(first, second)).toBe(isEqual);
});
