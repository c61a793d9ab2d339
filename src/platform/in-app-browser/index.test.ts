import { dismissBrowser, openBrowserAsync } from 'expo-web-browser';
import * as system from '../system';
import { createInAppBrowser } from './index';

jest.mock('expo-web-browser', () => ({ openBrowserAsync: jest.fn(), dismissBrowser: jest.fn() }));

test('on iOS, a page opens although the package is locked by one that was never shown', async () => {
  jest.replaceProperty(system, 'operatingSystem', 'ios');
  let isLocked = true;
  jest.mocked(dismissBrowser).mockImplementation(async () => {
    isLocked = false;
    return { type: 'dismiss' } as never;
  });
  jest
    .mocked(openBrowserAsync)
    .mockImplementation(async () => ({ type: isLocked ? 'locked' : 'cancel' }) as never);
  const browser = createInAppBrowser({ webRoot: '', apiUrl: '' });
  expect(await browser.openInside('https://bank.example', { close: 'Fermer' })).toEqual({ type: 'cancel' });
});
