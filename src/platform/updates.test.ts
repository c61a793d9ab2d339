import type { checkForUpdateAsync } from 'expo-updates';

/** What the system knows when it starts the app, which runs the update "a". */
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
  ['it has found nothing', asked, false, 0],
  ['the service is out of reach', { ...asked, checkError: new Error() }, false, 0],
  ['it has waited in vain and waits on', { isStartupProcedureRunning: true, isChecking: true }, false, 0],
  ['it runs what it has found', newest, false, 0],
  ['it still downloads what it has found', { ...other, isDownloading: true }, true, 0],
  ['it runs an older one, since the newest has failed', other, false, 1],
  ['it was told not to ask, or has just restarted the app', {}, false, 1],
])('where %s', async (_, context, isAvailable, checks) => {
  mockCheck.mockClear();
  mockCheck.mockResolvedValue({ isAvailable: false } as Awaited<ReturnType<typeof checkForUpdateAsync>>);
  expect(await askAfter(context)).toBe(isAvailable);
  expect(mockCheck).toHaveBeenCalledTimes(checks);
});
