import type { WithTouchArea } from './types';

export const withTouchArea: WithTouchArea = (children) => children;
