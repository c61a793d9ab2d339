import type { IsSecondPress } from './types';

/** Screens on their way in take no presses. */
export const isSecondPress: IsSecondPress = () => false;
