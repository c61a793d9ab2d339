import NewRelic from 'newrelic-react-native-agent';
import { operatingSystem } from './system';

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

let hasStarted = false;

export const performanceAgent: PerformanceAgent = {
  start: ({ tokens, appVersion }) => {
    const token = tokens[operatingSystem];
    if (!token) return;
    NewRelic.startAgent(token, {
      analyticsEventEnabled: true,
      crashReportingEnabled: true,
      interactionTracingEnabled: true,
      networkRequestEnabled: true,
      networkErrorRequestEnabled: true,
      httpResponseBodyCaptureEnabled: false,
      loggingEnabled: true,
      logLevel: NewRelic.LogLevel.ERROR,
      webViewInstrumentation: true,
      // Its headers would go to every server, the card vault among them.
      distributedTracingEnabled: false,
    });
    NewRelic.setJSAppVersion(appVersion);
    hasStarted = true;
  },
  trackScreen: (screenName) => {
    if (hasStarted) NewRelic.recordBreadcrumb('navigation', new Map([['screenName', screenName]]));
  },
};
