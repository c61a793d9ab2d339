import NewRelic from 'newrelic-react-native-agent';
import { operatingSystem } from './system';

export interface PerformanceAgentOptions {
  /** The agent's token for each system. Without a token, the agent does not start. */
  tokens: { ios: string; android: string };
  appVersion: string;
}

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
      // Send no trace headers, which every server would get, including the payment provider's.
      distributedTracingEnabled: false,
    });
    NewRelic.setJSAppVersion(appVersion);
    hasStarted = true;
  },
  trackScreen: (screenName) => {
    if (hasStarted) NewRelic.recordBreadcrumb('navigation', new Map([['screenName', screenName]]));
  },
};
