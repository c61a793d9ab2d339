export const PRESSED_OPACITY = 0.45;

/** In milliseconds. */
export const PRESS_DURATION = 50;
export const RELEASE_DURATION = 300;
