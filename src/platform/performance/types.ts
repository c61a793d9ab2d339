export interface PerformanceAgentOptions {
  /** The agent's application token for each system; without one nothing is watched. */
  tokens: { ios: string; android: string };
  appVersion: string;
}

/** The performance-monitoring agent. */
export interface PerformanceAgent {
  start(options: PerformanceAgentOptions): void;
  trackScreen(name: string): void;
}
