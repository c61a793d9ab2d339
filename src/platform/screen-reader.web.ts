/** Browsers do not say whether a screen reader is on. */
export const useIsScreenReaderOn = () => false;

/**
 * Always render the layer, because browsers do not say whether a screen reader is on. The keyboard reaches the layer's
 * elements too. Touches go to what is below the layer.
 */
export const useTransparentLayer = () => 'none' as const;

/** Browsers have the Escape key for this. */
export const getDismissAreaProps = () => ({});
