export const PRESSED_OPACITY = 0.45;

/** How long a pressed view takes to fade, and to return, in milliseconds. */
export const PRESS_DURATION = 50;
export const RELEASE_DURATION = 300;

/** Keyframes at equal distances, by their share of the animation's duration: "25%". */
export function getOpacityKeyframes(opacities: readonly number[]): Record<string, { opacity: number }> {
  const last = opacities.length - 1;
  return Object.fromEntries(opacities.map((opacity, index) => [`${(100 * index) / last}%`, { opacity }]));
}
