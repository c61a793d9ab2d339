import { Linking } from 'react-native';
import type { WebSite } from './in-app-browser/types';

/** Hands an address to whatever the system opens it with: browser, phone, mail, maps. */
export type CreateUrlOpener = (site: WebSite) => (url: string) => Promise<void>;

/** Whether the device has something that opens such an address. */
export type CanOpenUrl = (url: string) => Promise<boolean>;

export const createUrlOpener: CreateUrlOpener = () => async (url) => {
  await Linking.openURL(url);
};

export const canOpenUrl: CanOpenUrl = (url) => Linking.canOpenURL(url);
