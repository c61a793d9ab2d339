import type { KeepCaret } from './types';

/** Phones leave the caret where it is. */
export const keepCaret: KeepCaret = () => {};
