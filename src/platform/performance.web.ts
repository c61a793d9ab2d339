import type { PerformanceAgent } from './performance';

/** The agent exists for phones only. */
export const performanceAgent: PerformanceAgent = { start: () => {}, trackScreen: () => {} };
