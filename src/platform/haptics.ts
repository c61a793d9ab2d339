import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics';

export type ImpactStyle = 'light' | 'medium' | 'heavy';

/** Vibrates once. Never rejects, not even on a device that cannot vibrate. */
export type PlayImpact = (style: ImpactStyle) => Promise<void>;

const PLATFORM_STYLES = {
  light: ImpactFeedbackStyle.Light,
  medium: ImpactFeedbackStyle.Medium,
  heavy: ImpactFeedbackStyle.Heavy,
};

export const playImpact: PlayImpact = (style) => impactAsync(PLATFORM_STYLES[style]).catch(() => {});
