import { Share } from 'react-native';
import { operatingSystem } from './system';

export interface SharedContent {
  message: string;
  url?: string;
  /** The colour of the sheet's buttons, on iOS. */
  tintColor?: string;
}

/**
 * "unavailable" means that the device has no share sheet: copy the link instead. Android always answers "shared",
 * because it does not report whether the user has chosen an app.
 */
export type ShareResult = 'shared' | 'dismissed' | 'unavailable';

/**
 * Opens the system's share sheet. Resolves when the sheet closes. On iOS, the promise never settles if the user cancels
 * in the app that they chose, so no button may wait for it.
 */
export type ShareContent = (content: SharedContent) => Promise<ShareResult>;

export const shareContent: ShareContent = async ({ message, url, tintColor }) => {
  // Append the URL to the message on Android, which ignores `url`.
  const text = operatingSystem === 'android' && url ? `${message}\n${url}` : message;
  const { action } = await Share.share({ message: text, url }, { tintColor });
  return action === Share.dismissedAction ? 'dismissed' : 'shared';
};
