/** Only the handler that was added last is called. Returns a function that removes the handler. */
export type WatchEscapeKey = (handler: () => void) => () => void;

/** Phones have no Escape key. */
export const watchEscapeKey: WatchEscapeKey = () => () => {};
