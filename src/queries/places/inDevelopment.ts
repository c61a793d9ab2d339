import { ENVIRONMENT_VARIABLES } from '@/core/settings';

/** Where people are and live may stand in the log of a developer's own device, nowhere else. */
export function inDevelopment(detail: unknown): unknown[] {
  return ENVIRONMENT_VARIABLES.isDev ? [detail] : [];
}
