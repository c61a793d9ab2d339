import { Linking } from 'react-native';
import type { WebSite } from './in-app-browser/types';

/** Opens a URL in the app that the system has for it: browser, phone, mail or maps. */
export type CreateUrlOpener = (site: WebSite) => (url: string) => Promise<void>;

/** Whether the device has an app for this URL. */
export type CanOpenUrl = (url: string) => Promise<boolean>;

export const createUrlOpener: CreateUrlOpener = () => async (url) => {
  await Linking.openURL(url);
};

export const canOpenUrl: CanOpenUrl = (url) => Linking.canOpenURL(url);
