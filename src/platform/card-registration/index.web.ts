import { endInTime } from '../waiting-time/endInTime';
import { registerCardWithSandbox } from './sandbox';
import type { RegisterCard } from './types';

export const registerCard: RegisterCard = (...registration) =>
  endInTime(() => registerCardWithSandbox(...registration));
