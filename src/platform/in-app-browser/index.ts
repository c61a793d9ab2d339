import { configuration } from '@/platform/configuration';
import { operatingSystem } from '@/platform/system';
import { dismissBrowser, openAuthSessionAsync, openBrowserAsync } from 'expo-web-browser';
import { AppState, Linking } from 'react-native';
import type { AddReturnLinkListener, BrowserResult, CreateInAppBrowser, InAppBrowser } from './types';

const openBrowser: InAppBrowser['openBrowser'] = async (url, options) => {
  const browserOptions = { ...options, createTask: false };
  if (operatingSystem === 'ios') return openBrowserAsync(url, browserOptions);

  // On Android, the promise resolves as soon as the browser opens: wait until the app is in the foreground again.
  const comeBack = waitForForeground();
  try {
    await openBrowserAsync(url, browserOptions);
  } catch (error) {
    comeBack.cancel();
    throw error;
  }
  return comeBack.promise;
};

export const createInAppBrowser: CreateInAppBrowser = () => ({
  openBrowser,
  openInside: (url) => openBrowser(url),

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

function waitForForeground() {
  let cancel = () => {};
  const promise = new Promise<BrowserResult>((resolve) => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      resolve({ type: 'opened' });
    });
    cancel = () => subscription.remove();
  });
  return { promise, cancel };
}
