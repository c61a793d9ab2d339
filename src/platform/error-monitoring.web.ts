import type { ErrorMonitoringService } from './error-monitoring';

function write(...details: unknown[]) {
  // eslint-disable-next-line no-console
  console.warn('[errorMonitoring]', ...details);
}

/** Browsers are for development only: errors and messages go to the console. */
export const errorMonitoring: ErrorMonitoringService = {
  start: () => {},
  setUser: () => {},
  captureException: (error) => write(error),
  addBreadcrumb: () => {},
  captureEvent: (event) => write(event),
  captureMessage: (message) => write(message),
  setTag: () => {},
  setContext: () => {},
  withScope: (work) => work(),
};
