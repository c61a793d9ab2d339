import type { TextInputChangeEvent } from 'react-native';

/** Wants to hear of every change of a text input before the app writes the text anew. */
export type KeepCaret = (event: TextInputChangeEvent) => void;

/** Phones leave the caret where it is. */
export const keepCaret: KeepCaret = () => {};
