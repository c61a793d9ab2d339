import { Share } from 'react-native';
import { operatingSystem } from '../system';
import type { ShareContent } from './types';

export const shareContent: ShareContent = async ({ message, url, tintColor }) => {
  // Android's sheet takes no link of its own.
  const text = operatingSystem === 'android' && url ? `${message}\n${url}` : message;
  const { action } = await Share.share({ message: text, url }, { tintColor });
  return action === Share.dismissedAction ? 'dismissed' : 'shared';
};
