import { ErrorMonitoring } from '@/core/errorMonitoring';
import { log, withoutQuery } from '@/core/log';
import { ROOT_URL } from '@/core/settings';
import { storage } from '@/core/storage';
import { configuration } from '@/platform/configuration';
import { incomingLinks, type TappedNotification } from '@/platform/links';
import { onceScreensAreFree } from '@/platform/stack/hold';
import type { LinkingOptions } from '@react-navigation/native';
import type { RootRoutes } from '../routes';
import { getLinkingConfig, type LinkingConfig, type LinkSurroundings } from './getLinkingConfig';
import { getPathFromState } from './getPathFromState';
import { getStateFromPath } from './getStateFromPath';

const PREFIXES = [`${ROOT_URL}/`, configuration.appLink];

/** Configures which screens open for links from outside the app. */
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

/** Returns the link that opened the app, directly or by a pressed notification. */
export async function getInitialURL(): Promise<string | undefined> {
  log('getInitialUrl', 'Getting initial url...');
  try {
    const url = (await incomingLinks.getLaunchLink()) || getLaunchNotificationUrl();
    if (url) log('getInitialUrl', `Initial url is: ${withoutQuery(url)}`);
    return url;
  } catch (error) {
    // Do not throw: the first screen waits for the result.
    ErrorMonitoring.exception(error);
    return undefined;
  }
}

export function subscribe(listener: (url: string) => void): () => void {
  log('subscribe', 'Subscribing to new links...');
  const open = (url: string) => onceScreensAreFree(() => listener(url));
  const stopListeningToLinks = incomingLinks.listenToLinks(open);
  const stopListeningToTaps = incomingLinks.listenToTappedNotifications((tapped) => {
    log('subscribe', 'Received notification interaction!');
    storage.set(STORAGE_KEY, tapped.id);
    const url = getUrl(tapped);
    if (!url) return;
    log('subscribe', `Notification url is: ${withoutQuery(url)}`);
    open(url);
  });

  return () => {
    stopListeningToLinks();
    stopListeningToTaps();
  };
}

/** Holds the id of the notification that was last opened. */
const STORAGE_KEY = 'launch-notification';

/**
 * The system reports the last tapped notification again when it restarts the app, even if the user pressed the app's
 * icon. Open each notification only once.
 */
function getLaunchNotificationUrl(): string | undefined {
  const tapped = incomingLinks.getTappedNotification();
  if (!tapped || tapped.id === storage.getString(STORAGE_KEY)) return undefined;
  storage.set(STORAGE_KEY, tapped.id);
  return getUrl(tapped);
}

function getUrl({ data }: TappedNotification): string | undefined {
  return typeof data.url === 'string' && data.url ? data.url : undefined;
}
