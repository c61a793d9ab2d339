/** Opacities by the share of the time at which they are reached: "25%". */
export function getOpacityKeyframes(opacities: readonly number[]): Record<string, { opacity: number }> {
  const last = opacities.length - 1;
  return Object.fromEntries(opacities.map((opacity, index) => [`${(100 * index) / last}%`, { opacity }]));
}
