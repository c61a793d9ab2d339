import type { GetPressKeyProps } from './types';

export { KeyboardAwareScrollView, KeyboardProvider } from 'react-native-keyboard-controller';

/** Phones press what has focus by themselves. */
export const getPressKeyProps: GetPressKeyProps = () => ({});
