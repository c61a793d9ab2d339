import type { checkForUpdateAsync } from 'expo-updates';

/** `context` is the updates package's state when the app starts; the update "a" is running. */
function askAfter(context: object) {
  jest.resetModules();
  jest.doMock('expo-updates', () => ({
    updateId: 'a',
    latestContext: context,
    checkForUpdateAsync: mockCheck,
  }));
  return (require('./updates') as typeof import('./updates')).isUpdateAvailable();
}

const mockCheck = jest.fn<ReturnType<typeof checkForUpdateAsync>, []>();

const asked = { lastCheckForUpdateTime: new Date() };
const newest = { ...asked, latestManifest: { id: 'A' } };
const other = { ...asked, latestManifest: { id: 'B' } };

test.each([
  ['the check at start has found nothing', asked, false, 0],
  ['the update service was not reachable', { ...asked, checkError: new Error() }, false, 0],
  [
    'the check at start has timed out and is still running',
    { isStartupProcedureRunning: true, isChecking: true },
    false,
    0,
  ],
  ['the update that was found is running', newest, false, 0],
  ['the update that was found is still being downloaded', { ...other, isDownloading: true }, true, 0],
  ['an older update is running because the newest has failed', other, false, 1],
  ['there was no check at start, for example after a reload', {}, false, 1],
])('isUpdateAvailable when %s', async (_, context, isAvailable, checks) => {
  mockCheck.mockClear();
  mockCheck.mockResolvedValue({ isAvailable: false } as Awaited<ReturnType<typeof checkForUpdateAsync>>);
  expect(await askAfter(context)).toBe(isAvailable);
  expect(mockCheck).toHaveBeenCalledTimes(checks);
});
