import type { PickedImage } from '@/platform/picked-images';
import { checkIsImageIsOfAcceptableSize, formatBytes } from './fileSizes';

const mockGetSize = jest.fn();
jest.mock('@/platform/picked-images', () => ({ getPickedFileSize: () => mockGetSize() }));

test.each([
  [undefined, '0 bytes'],
  [999, '999 bytes'],
  [1499, '1 Ko'],
  [1500, '2 Ko'],
  [999_999, '1000 Ko'],
  [7_000_000, '7 Mo'],
  [2e18, '2000 Po'],
])('%s bytes are shown as "%s"', (bytes, text) => {
  expect(formatBytes(bytes)).toBe(text);
});

const LIMITS = { minSize: 32_000, maxSize: 7_000_000 };

test.each([
  [32_000, LIMITS, []],
  [7_000_000, LIMITS, []],
  [31_999, LIMITS, ['min']],
  [7_000_001, LIMITS, ['max']],
  [undefined, LIMITS, ['unreadable']],
  [undefined, {}, []],
])('an image of %s bytes with the limits %j has the problems %j', async (size, limits, problems) => {
  mockGetSize.mockResolvedValue(size);
  const shownProblems: string[] = [];
  const isAccepted = await checkIsImageIsOfAcceptableSize({
    asset: {} as PickedImage,
    ...limits,
    showMinMaxFileSizeToast: (problem) => shownProblems.push(problem),
  });
  expect([isAccepted, shownProblems]).toEqual([problems.length === 0, problems]);
});

test('a file that no longer exists is refused with a message', async () => {
  mockGetSize.mockRejectedValue(new Error('No such file'));
  const showProblem = jest.fn();
  await checkIsImageIsOfAcceptableSize({
    asset: {} as PickedImage,
    ...LIMITS,
    showMinMaxFileSizeToast: showProblem,
  });
  expect(showProblem).toHaveBeenCalledWith('unreadable');
});
