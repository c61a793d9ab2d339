import { configuration } from '@/platform/configuration';
import { operatingSystem } from '@/platform/system';
import { dismissBrowser, openAuthSessionAsync, openBrowserAsync } from 'expo-web-browser';
import { AppState, Linking } from 'react-native';
import { waitForForeground } from '../waitForForeground';
import type { AddReturnLinkListener, CreateInAppBrowser, InAppBrowser } from './types';

const openBrowser: InAppBrowser['openBrowser'] = async (url, options) => {
  // Android opens no page from the background, where the app may be when the server answers.
  if (AppState.currentState === 'background') await waitForForeground();

  const browserOptions = { createTask: false, ...options };
  if (operatingSystem === 'ios') {
    const result = await openBrowserAsync(url, browserOptions);
    if (result.type !== 'locked') return result;
    // The package still waits for an earlier page that iOS has not shown, because another page was just closing.
    await dismissBrowser();
    return openBrowserAsync(url, browserOptions);
  }

  // On Android, the promise resolves as soon as the browser opens: wait until the app is in the foreground again.
  const comeBack = waitForForeground();
  await openBrowserAsync(url, browserOptions);
  await comeBack;
  return { type: 'opened' };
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
