/** Only the handler that came last is called. Returns what ends the watching. */
export type WatchEscapeKey = (handler: () => void) => () => void;

/** Phones have no such key. */
export const watchEscapeKey: WatchEscapeKey = () => () => {};
