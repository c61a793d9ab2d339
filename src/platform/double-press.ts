import type { GestureResponderEvent } from 'react-native';

/** Whether a press is the second of a double one and reaches what the first has put in the place of its own button. */
export type IsStrayPress = (event: GestureResponderEvent) => boolean;

/** Screens on their way in take no presses. */
export const isStrayPress: IsStrayPress = () => false;
