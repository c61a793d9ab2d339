import { configuration } from '@/platform/configuration';
import { errorMonitoring as service } from '@/platform/error-monitoring';
import { log } from './log';
import { ENVIRONMENT_VARIABLES, SERVER_URL } from './settings';

/** The deployment to name in error reports: the build's own `env`, not the one of the development settings. */
const ENVIRONMENT = configuration.settings.env as string | undefined;
const APP_VERSION = configuration.version;
const RUNTIME_VERSION = configuration.runtimeVersion;

const PROD_SAMPLE_RATE = 1;
const FULL_SAMPLE_RATE = 1;

/** Logs errors of the service instead of throwing them, so that a failed report never breaks the caller. */
function guarded<Arguments extends unknown[]>(operation: (...values: Arguments) => void) {
  return (...values: Arguments) => {
    try {
      operation(...values);
    } catch (error) {
      log('ErrorMonitoring', 'The report could not be sent.', error);
    }
  };
}

export const ErrorMonitoring = {
  init: guarded(() =>
    service.start({
      dsn: ENVIRONMENT_VARIABLES.sentryDsn,
      environment: ENVIRONMENT,
      release: APP_VERSION,
      runtimeVersion: RUNTIME_VERSION,
      errorSampleRate: PROD_SAMPLE_RATE,
      traceSampleRate: FULL_SAMPLE_RATE,
      ownServer: SERVER_URL,
    }),
  ),
  setUser: guarded(service.setUser),
  clearUser: guarded(() => service.setUser(null)),
  exception: guarded(service.captureException),
  breadcrumb: guarded(service.addBreadcrumb),
  event: guarded(service.captureEvent),
  message: guarded(service.captureMessage),
  tag: guarded(service.setTag),
  context: guarded(service.setContext),
  scope: guarded(service.withScope),
};
