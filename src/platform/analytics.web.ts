import type { AnalyticsValues, CreateAnalyticsService } from './analytics';

declare global {
  interface Window {
    /** What the page has reported, for developers and tests. */
    analyticsReports?: AnalyticsValues[];
  }
}

/** A browser sends nothing: it keeps the reports where they can be read. */
export const createAnalyticsService: CreateAnalyticsService = () => {
  const reports: AnalyticsValues[] = (window.analyticsReports = []);
  return {
    logEvent: (event, parameters) => void reports.push({ event, parameters }),
    setUserId: (userId) => void reports.push({ userId }),
    setUserProperties: (userProperties) => void reports.push({ userProperties }),
  };
};
