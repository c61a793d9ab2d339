import type { TextInputChangeEvent } from 'react-native';

/** Keeps the caret in place when a mask reformats the text. Call it in `onChange`, before the new value is set. */
export type KeepCaret = (event: TextInputChangeEvent) => void;

/** Native text inputs keep the caret in place by themselves. */
export const keepCaret: KeepCaret = () => {};
