import { Linking } from 'react-native';
import type { CreateUrlOpener } from './types';

export const createUrlOpener: CreateUrlOpener = () => async (url) => {
  await Linking.openURL(url);
};
