import { Share } from 'react-native';
import { operatingSystem } from './system';

export interface SharedContent {
  message: string;
  /** A link that belongs to the message. */
  url?: string;
  /** The colour of the sheet's buttons, where the system lets the app choose. */
  tintColor?: string;
}

/**
 * "unavailable": this device has no such sheet; whoever asks copies the link instead, and says so. Android cannot tell
 * whether the user has chosen anything, and always answers "shared".
 */
export type ShareResult = 'shared' | 'dismissed' | 'unavailable';

/** Opens the system's share sheet and waits until it is closed. */
export type ShareContent = (content: SharedContent) => Promise<ShareResult>;

export const shareContent: ShareContent = async ({ message, url, tintColor }) => {
  // Android's sheet takes no link of its own.
  const text = operatingSystem === 'android' && url ? `${message}\n${url}` : message;
  const { action } = await Share.share({ message: text, url }, { tintColor });
  return action === Share.dismissedAction ? 'dismissed' : 'shared';
};
