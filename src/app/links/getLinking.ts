import { ErrorMonitoring } from '@/core/errorMonitoring';
import { log, withoutQuery } from '@/core/log';
import { ROOT_URL } from '@/core/settings';
import { storage } from '@/core/storage';
import { configuration } from '@/platform/configuration';
import { incomingLinks, type NotificationData } from '@/platform/links';
import { onceScreensAreFree } from '@/platform/stack/hold';
import type { LinkingOptions } from '@react-navigation/native';
import type { RootRoutes } from '../routes';
import { getLinkingConfig, type LinkingConfig, type LinkSurroundings } from './getLinkingConfig';
import { getPathFromState } from './getPathFromState';
import { getStateFromPath } from './getStateFromPath';

const PREFIXES = [`${ROOT_URL}/`, configuration.appLink];

/** How links from outside become screens. */
export function getLinking(surroundings: LinkSurroundings): LinkingOptions<RootRoutes> {
  return {
    prefixes: PREFIXES,
    config: getLinkingConfig(surroundings),
    getStateFromPath: (path, options) =>
      getStateFromPath({ path, options: options as LinkingConfig, isTablet: surroundings.isTablet }),
    getPathFromState,
    getInitialURL,
    subscribe,
  };
}

/** The link that opened the app, by itself or with a tapped notification. */
export async function getInitialURL(): Promise<string | undefined> {
  log('getInitialUrl', 'Getting initial url...');
  try {
    const url = (await incomingLinks.getLaunchLink()) || getUrl(takeTappedNotification());
    if (url) log('getInitialUrl', `Initial url is: ${withoutQuery(url)}`);
    return url;
  } catch (error) {
    // The first screen waits for the answer.
    ErrorMonitoring.exception(error);
    return undefined;
  }
}

export function subscribe(listener: (url: string) => void): () => void {
  log('subscribe', 'Subscribing to new links...');
  const open = (url: string) => onceScreensAreFree(() => listener(url));
  const stopListeningToLinks = incomingLinks.listenToLinks(open);
  const stopListeningToTaps = incomingLinks.listenToTappedNotifications((data) => {
    log('subscribe', 'Received notification interaction!');
    const url = getUrl(data);
    if (!url) return;
    log('subscribe', `Notification url is: ${withoutQuery(url)}`);
    open(url);
  });

  return () => {
    stopListeningToLinks();
    stopListeningToTaps();
  };
}

/** The notification that led to a screen at the start. */
const STORAGE_KEY = 'launch-notification';

/** An app that Android has ended starts as it once did: with the tap of that day, although its user presses the icon. */
function takeTappedNotification(): NotificationData | undefined {
  const tapped = incomingLinks.getTappedNotification();
  if (!tapped || tapped.id === storage.getString(STORAGE_KEY)) return undefined;
  storage.set(STORAGE_KEY, tapped.id);
  return tapped.data;
}

function getUrl(data: NotificationData | undefined): string | undefined {
  return typeof data?.url === 'string' && data.url ? data.url : undefined;
}
