import { compareVersions } from './compareVersions';

test.each([
  ['1.54.0', '1.54.0', 0],
  ['1.53.9', '1.54.0', -1],
  ['1.10.0', '1.9.0', 1],
  ['1.54', '1.54.0', -1],
  ['1.54.0', '1.54', 1],
  ['1.54.0.1', '1.54.0.2', 0],
  ['', '1.0.0', -1],
  ['1.2.03', '1.2.3', 0],
  ['1.2.0-RC10', '1.2.0-rc9', 1],
] as const)('%s against %s is %i', (first, second, result) => {
  expect(compareVersions(first, second)).toBe(result);
});
