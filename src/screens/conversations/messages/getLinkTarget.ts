import { getIdFromSlugId, toInteger } from '@/core/getIdFromSlugId';
import { ROOT_URL } from '@/core/settings';

/** Paths of the marketplace's web site that the app opens in a screen of its own. */
const SYSTEM_MESSAGE_REGEXES = {
  publicUser: /public\/\d*$/,
  userRide: /my-account\/my-rides\/ride\/[\w.-]*\/?$/,
};

export type LinkTarget =
  | { screen: 'Transactions' }
  | { screen: 'PublicUserProfile'; userId: number }
  | { screen: 'Ride'; rideId: number }
  /** A URL that opens outside the app. */
  | { url: string };

const OUTSIDE_LINK = /^(https?:\/\/|mailto:|tel:)/i;

/** Where a link of a system message leads, first match wins; undefined for a link that the app does not open. */
export function getLinkTarget(href: string): LinkTarget | undefined {
  const root = `${ROOT_URL}/`;
  const path = href.startsWith(root) ? href.slice(root.length) : undefined;

  if (path?.startsWith('my-account/my-transactions')) return { screen: 'Transactions' };
  if (path && SYSTEM_MESSAGE_REGEXES.publicUser.test(path)) {
    const userId = toInteger(path.split('/')[1] ?? '');
    return userId ? { screen: 'PublicUserProfile', userId } : undefined;
  }
  if (path && SYSTEM_MESSAGE_REGEXES.userRide.test(path)) {
    const rideId = getIdFromSlugId(path.split('/')[3] ?? '');
    return rideId ? { screen: 'Ride', rideId } : undefined;
  }
  return OUTSIDE_LINK.test(href) ? { url: href } : undefined;
}
