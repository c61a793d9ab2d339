import type { PerformanceAgent } from './performance';

/** The agent watches phones only; browsers have their own tools. */
export const performanceAgent: PerformanceAgent = { start: () => {}, trackScreen: () => {} };
