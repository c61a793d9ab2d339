/** Browsers do not say whether a screen reader is on. */
export const useIsScreenReaderOn = () => false;
