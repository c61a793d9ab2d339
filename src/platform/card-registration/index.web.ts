import { endInTime } from '../endInTime';
import { registerCardWithSandbox } from './sandbox';
import type { RegisterCard } from './types';

export const registerCard: RegisterCard = (...registration) =>
  endInTime(() => registerCardWithSandbox(...registration));
