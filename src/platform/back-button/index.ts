import { BackHandler } from 'react-native';
import { pressHeldBackButton } from './hold';
import type { AddBackButtonListener } from './types';

export const addBackButtonListener: AddBackButtonListener = (handler) => {
  // The system asks first whoever came last, which must not undo the holding.
  const subscription = BackHandler.addEventListener(
    'hardwareBackPress',
    () => pressHeldBackButton() || handler(),
  );
  return () => subscription.remove();
};
