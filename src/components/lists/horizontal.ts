/** For scroll views and lists that scroll sideways. */
export const HORIZONTAL = {
  horizontal: true,
  keyboardShouldPersistTaps: 'handled',
  // On iPhones, a tap on the status bar scrolls a list to its top only if no other scroll view on screen takes the tap.
  scrollsToTop: false,
} as const;
