import type { IsSecondPress } from './types';

export const isSecondPress: IsSecondPress = ({ nativeEvent }) =>
  nativeEvent instanceof MouseEvent && nativeEvent.detail > 1;
