import * as Sentry from '@sentry/react-native';
import { withoutPrivateParts, withoutQueries } from './withoutPrivateParts';

export interface ErrorMonitoringOptions {
  dsn: string;
  environment: string | undefined;
  release: string | undefined;
  runtimeVersion: string | undefined;
  errorSampleRate: number;
  traceSampleRate: number;
  /** Only requests to this server get trace headers. */
  ownServer: string;
}

export interface Breadcrumb {
  type: string;
  category: string;
  level: 'info';
  data: Record<string, unknown>;
}

export interface ErrorMonitoringService {
  start(options: ErrorMonitoringOptions): void;
  setUser(properties: Record<string, unknown> | null): void;
  captureException(error: unknown): void;
  addBreadcrumb(breadcrumb: Breadcrumb): void;
  captureEvent(event: Record<string, unknown>): void;
  captureMessage(message: string): void;
  setTag(key: string, value: string): void;
  setContext(name: string, context: Record<string, unknown> | null): void;
  withScope(work: () => void): void;
}

/** The iOS SDK also records requests by itself, with their full URLs. The breadcrumbs made in JS are enough. */
const WITHOUT_NATIVE_REQUESTS = { enableNetworkBreadcrumbs: false, enableNetworkTracking: false };

export const errorMonitoring: ErrorMonitoringService = {
  start: ({ dsn, environment, release, runtimeVersion, errorSampleRate, traceSampleRate, ownServer }) => {
    Sentry.init({
      dsn,
      environment,
      release,
      dist: runtimeVersion,
      sampleRate: errorSampleRate,
      tracesSampleRate: traceSampleRate,
      tracePropagationTargets: [ownServer],
      enabled: dsn !== '',
      sendDefaultPii: false,
      ...WITHOUT_NATIVE_REQUESTS,
      beforeBreadcrumb: ({ data, message, ...breadcrumb }) => ({
        ...breadcrumb,
        ...(message && { message: withoutPrivateParts(message) }),
        ...(data && { data: withoutQueries(data) }),
      }),
      beforeSendSpan: (span) => ({
        ...span,
        description: span.description && withoutPrivateParts(span.description),
        data: withoutQueries(span.data),
      }),
    });
  },
  setUser: (properties) => Sentry.setUser(properties),
  captureException: (error) => void Sentry.captureException(error),
  addBreadcrumb: (breadcrumb) => Sentry.addBreadcrumb(breadcrumb),
  captureEvent: (event) => void Sentry.captureEvent(event),
  captureMessage: (message) => void Sentry.captureMessage(message),
  setTag: (key, value) => Sentry.setTag(key, value),
  setContext: (name, context) => Sentry.setContext(name, context),
  withScope: (work) => Sentry.withScope(work),
};
