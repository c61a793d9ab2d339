import { Linking } from 'react-native';
import type { CanOpenUrl, CreateUrlOpener } from './types';

export const createUrlOpener: CreateUrlOpener = () => async (url) => {
  await Linking.openURL(url);
};

export const canOpenUrl: CanOpenUrl = (url) => Linking.canOpenURL(url);
