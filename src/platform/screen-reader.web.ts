/** Browsers do not say whether a screen reader is on. Keys reach the elements too; touches go to what is below. */
export const useTransparentLayer = () => 'none' as const;
