import type { GetSpaceKeyProps } from './types';

export { KeyboardAwareScrollView, KeyboardProvider } from 'react-native-keyboard-controller';

/** Phones press what has focus by themselves. */
export const getSpaceKeyProps: GetSpaceKeyProps = () => ({});
