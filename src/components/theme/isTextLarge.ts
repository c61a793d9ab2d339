import { PixelRatio } from 'react-native';

const LARGE = 1.4;

/** Whether the system's text size is so large that words side by side would break on a small screen. */
export const isTextLarge = (): boolean => PixelRatio.getFontScale() > LARGE;
