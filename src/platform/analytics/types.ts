import type { KeyValueStorage } from '../storage/types';

export type AnalyticsValues = Record<string, unknown>;

/** Takes reports at once and sends them when it can. */
export interface AnalyticsService {
  logEvent(name: string, parameters?: AnalyticsValues): void;
  /** Nothing once nobody is signed in: later reports must not go under the last user's name. */
  setUserId(userId: string | undefined): void;
  /** An empty record forgets all that were set. */
  setUserProperties(properties: AnalyticsValues): void;
}

export interface AnalyticsOptions {
  /** Empty where the build names no service: nothing is reported then. */
  key: string;
  /** Keeps what has yet to be sent. */
  storage: KeyValueStorage;
  onFailure: (error: unknown) => void;
}

export type CreateAnalyticsService = (options: AnalyticsOptions) => AnalyticsService;
