/** For scroll views and lists that scroll sideways. */
export const HORIZONTAL = {
  horizontal: true,
  keyboardShouldPersistTaps: 'handled',
  // On iPhones, a tap on the status bar scrolls to the top of the screen only if one scroll view alone accepts it.
  scrollsToTop: false,
} as const;
