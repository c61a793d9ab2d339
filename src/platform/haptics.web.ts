import type { PlayImpact } from './haptics';

const DURATIONS = { light: 10, medium: 20, heavy: 30 };

export const playImpact: PlayImpact = async (style) => {
  navigator.vibrate?.(DURATIONS[style]);
};
