import type { WatchEscapeKey } from './types';

/** Phones have no such key. */
export const watchEscapeKey: WatchEscapeKey = () => () => {};
