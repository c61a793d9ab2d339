export interface ErrorMonitoringOptions {
  dsn: string;
  environment: string | undefined;
  release: string | undefined;
  runtimeVersion: string | undefined;
  errorSampleRate: number;
  traceSampleRate: number;
  /** The one server that learns which trace a request belongs to. */
  ownServer: string;
}

export interface Breadcrumb {
  type: string;
  category: string;
  level: 'info';
  data: Record<string, unknown>;
}

/** The error-monitoring service. */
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
