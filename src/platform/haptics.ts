import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics';

/** How strong a tap is felt. */
export type ImpactStyle = 'light' | 'medium' | 'heavy';

/** Resolves when the tap has been felt; a device that cannot tap is silent. */
export type PlayImpact = (style: ImpactStyle) => Promise<void>;

const PLATFORM_STYLES = {
  light: ImpactFeedbackStyle.Light,
  medium: ImpactFeedbackStyle.Medium,
  heavy: ImpactFeedbackStyle.Heavy,
};

export const playImpact: PlayImpact = (style) => impactAsync(PLATFORM_STYLES[style]).catch(() => {});
