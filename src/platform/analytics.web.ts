import type { AnalyticsValues, CreateAnalyticsService } from './analytics';

declare global {
  interface Window {
    /** All reports since the page was loaded, for developers and browser tests. */
    analyticsReports?: AnalyticsValues[];
  }
}

/** Browsers send no analytics; reports are collected in `window.analyticsReports`. */
export const createAnalyticsService: CreateAnalyticsService = () => {
  const reports: AnalyticsValues[] = (window.analyticsReports = []);
  return {
    logEvent: (event, parameters) => void reports.push({ event, parameters }),
    setUserId: (userId) => void reports.push({ userId }),
    setUserProperties: (userProperties) => void reports.push({ userProperties }),
  };
};
