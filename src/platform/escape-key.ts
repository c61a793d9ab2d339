/**
 * Adds a handler for the Escape key. Only the one that was added last is called. Returns a function that removes the
 * handler.
 */
export type WatchEscapeKey = (handler: () => void) => () => void;

/** Phones have no Escape key. */
export const watchEscapeKey: WatchEscapeKey = () => () => {};
