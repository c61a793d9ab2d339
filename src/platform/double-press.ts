import type { GestureResponderEvent } from 'react-native';

/**
 * Whether a press is the second click of a double click, but on another element than the first, because the first click
 * has put a new element in its place.
 */
export type IsStrayPress = (event: GestureResponderEvent) => boolean;

/** On phones, a screen takes no touches while its transition runs. */
export const isStrayPress: IsStrayPress = () => false;
