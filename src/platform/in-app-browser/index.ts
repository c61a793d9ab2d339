import { configuration } from '@/platform/configuration';
import { operatingSystem } from '@/platform/system';
import { dismissBrowser, openAuthSessionAsync, openBrowserAsync } from 'expo-web-browser';
import { AppState, Linking } from 'react-native';
import { waitForForeground } from '../waitForForeground';
import type { AddReturnLinkListener, BrowserResult, CreateInAppBrowser, InAppBrowser } from './types';

const openBrowser: InAppBrowser['openBrowser'] = async (url, options) => {
  // Android opens no page from the background, where the app may be when the server answers.
  if (AppState.currentState === 'background') await waitForForeground();

  const open = () => openBrowserAsync(url, { createTask: false, ...options });
  if (operatingSystem === 'ios') {
    const result = await open();
    if (result.type !== 'locked') return result;
    // The package still waits for an earlier page that iOS has not shown, because another page was just closing. Tell it
    // to stop, and open this page in Safari.
    dismissBrowser().catch(() => {});
    return waitForReturn(() => Linking.openURL(url));
  }
  // Android's promise resolves as soon as the browser opens.
  return waitForReturn(open);
};

export const createInAppBrowser: CreateInAppBrowser = () => ({
  openBrowser,

  // In the app's own task, Android would close the bank's page when the user returns by the app's icon, for instance
  // after confirming the payment in the bank's app.
  openInside: (url) => openBrowser(url, { createTask: true }),

  openAuthSessionAsync: (url, redirectUrl, options) =>
    openAuthSessionAsync(url, redirectUrl, { ...options, showInRecents: true }),

  async dismissBrowser() {
    if (operatingSystem === 'ios') await dismissBrowser();
    else await Linking.openURL(configuration.appLink);
  },
});

export const addReturnLinkListener: AddReturnLinkListener = (listener) => {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
};

/** Opens a page in another app. Resolves when the user returns to this app. */
async function waitForReturn(open: () => Promise<unknown>): Promise<BrowserResult> {
  const comeBack = waitForForeground();
  await open();
  await comeBack;
  return { type: 'opened' };
}
