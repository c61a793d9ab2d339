import { log, withoutQuery } from '@/core/log';
import { getStateFromPath as getStateFromAppPath } from '@react-navigation/native';
import type { LinkingConfig } from './getLinkingConfig';

const SLUG = '([a-zA-Z0-9_.-]*)';

/**
 * Paths of the web site that name a record, with the app's path for it. Only the end has to match, and the first match
 * wins.
 */
export const GET_STATE_FROM_PATH_REGEXES = {
  conversations: [
    `my-account/(?:my-rides|my-deliveries)/ride/${SLUG}/conversations/${SLUG}`,
    (rideId, conversationId) => `conversation/${rideId}/${conversationId}`,
  ],
  routeRidesSearch: [
    `my-account/my-routes/route/${SLUG}/rides`,
    (routeId) => `rides-search/false/${routeId}`,
  ],
  matchingRoutes: [
    `my-account/my-rides/ride/${SLUG}/offers/route`,
    (rideId) => `ride-proposals-and-matching-routes/${rideId}/matchingRoutes`,
  ],
  proposals: [
    `my-account/my-rides/ride/${SLUG}/offers`,
    (rideId) => `ride-proposals-and-matching-routes/${rideId}/proposals`,
  ],
  userRide: [`my-account/my-rides/ride/${SLUG}`, (rideId) => `ride/${rideId}`],
  publicRide: [`ride-public/${SLUG}/?(?:summary)?/?[a-zA-Z0-9_.-]?`, (rideId) => `ride/${rideId}`],
} satisfies Record<string, [end: string, getAppPath: (...slugs: string[]) => string]>;

const PATTERNS = Object.values(GET_STATE_FROM_PATH_REGEXES).map(
  ([end, getAppPath]) => [new RegExp(`${end}/?$`), getAppPath as (...slugs: string[]) => string] as const,
);

/** How the other paths of the web site begin. Longer ones come first, because the first match wins. */
const PREFIXES: [start: string, appPath: string][] = [
  ['my-account/my-rides/removed', 'user-related-rides/finished-all'],
  ['my-account/my-rides/all', 'user-related-rides/all-all'],
  ['my-account/my-payments', 'transactions'],
  ['my-account/my-profile/informations', 'infos'],
  ['my-account/my-profile', 'current-user-profile'],
  ['password/new', 'reset-password'],
  ['my-account/my-routes/all', 'routes'],
  ['ride/search', 'rides-search/true/ /'],
  ['ride/new/environment', 'publish-regular-ride'],
];

/** Converts a path of the web site to one of the app. Other paths stay as they are. */
function getAppPath(path: string, { isTablet }: { isTablet: boolean }): string {
  for (const [pattern, getPath] of PATTERNS) {
    const match = pattern.exec(path);
    if (match) return getPath(...match.slice(1));
  }
  if (/^(my-account\/my-conversations|conversations-list)/.test(path)) {
    return isTablet ? 'conversation/ / ' : 'conversations-list';
  }
  return PREFIXES.find(([start]) => path.startsWith(start))?.[1] ?? path;
}

interface PathArguments {
  path: string;
  options: LinkingConfig | undefined;
  isTablet: boolean;
}

/** Returns the screens for a path of the app or the web site, or undefined if there are none. */
export function getStateFromPath({ path, options, isTablet }: PathArguments) {
  const plainPath = withoutQuery(path).replace(/^\/+/, '');
  log('getStateFromPath', `Getting state from path: ${plainPath}...`);
  // The address without a path opens no screen. Return early, because the navigation library is slow to find this out.
  if (!plainPath) return undefined;
  // Browsers show this path in the address bar, where it must begin with a slash, and a space at the end would be lost.
  const appPath = getAppPath(plainPath, { isTablet }).replaceAll(' ', '%20');
  return getStateFromAppPath(`/${appPath}`, options);
}
