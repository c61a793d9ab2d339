import type { GestureResponderEvent } from 'react-native';

/** Whether a press is the second of a double one, which reaches what the first has put under the finger. */
export type IsSecondPress = (event: GestureResponderEvent) => boolean;
