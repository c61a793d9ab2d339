/** The ends of the pulse's loop, and its duration in milliseconds. */
export const PULSE = { scales: [0.9, 2], opacities: [0.6, 0], duration: 1100 } as const;
