import { BackHandler } from 'react-native';
import type { AddBackButtonListener } from './types';

export const addBackButtonListener: AddBackButtonListener = (handler) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
};
