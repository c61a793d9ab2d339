import type { IncomingLinks } from './links';

/** In a browser every link is the address of a page, which the navigation reads by itself. */
export const incomingLinks: IncomingLinks = {
  getLaunchLink: async () => null,
  isLedElsewhere: async () => window.location.pathname !== '/',
  listenToLinks: () => () => {},
  getTappedNotification: () => undefined,
  listenToTappedNotifications: () => () => {},
};
