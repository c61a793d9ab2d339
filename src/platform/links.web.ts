import type { IncomingLinks } from './links';

/** In browsers the navigation reads the address bar itself. */
export const incomingLinks: IncomingLinks = {
  getLaunchLink: async () => null,
  isLedElsewhere: async () => window.location.pathname !== '/',
  listenToLinks: () => () => {},
  getTappedNotification: () => undefined,
  listenToTappedNotifications: () => () => {},
};
