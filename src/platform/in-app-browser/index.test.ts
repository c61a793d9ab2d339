import { dismissBrowser, openBrowserAsync } from 'expo-web-browser';
import { DeviceEventEmitter, Linking } from 'react-native';
import * as system from '../system';
import { createInAppBrowser } from './index';

jest.mock('expo-web-browser', () => ({ openBrowserAsync: jest.fn(), dismissBrowser: jest.fn() }));

test('on iOS, a page opens in Safari while the package is locked by one that was never shown', async () => {
  jest.replaceProperty(system, 'operatingSystem', 'ios');
  jest.mocked(openBrowserAsync).mockResolvedValue({ type: 'locked' } as never);
  // iOS does not report the end of a page that was never shown.
  jest.mocked(dismissBrowser).mockReturnValue(new Promise(() => {}));
  jest.mocked(Linking.openURL).mockImplementation(async () => {
    for (const app_state of ['background', 'active'])
      DeviceEventEmitter.emit('appStateDidChange', { app_state });
  });
  const browser = createInAppBrowser({ webRoot: '', apiUrl: '' });
  expect(await browser.openInside('https://bank.example', { close: 'Fermer' })).toEqual({ type: 'opened' });
  expect(Linking.openURL).toHaveBeenCalledWith('https://bank.example');
});
