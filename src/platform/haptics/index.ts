import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics';
import type { PlayImpact } from './types';

const PLATFORM_STYLES = {
  light: ImpactFeedbackStyle.Light,
  medium: ImpactFeedbackStyle.Medium,
  heavy: ImpactFeedbackStyle.Heavy,
};

export const playImpact: PlayImpact = (style) => impactAsync(PLATFORM_STYLES[style]).catch(() => {});
