import { mobileRelatedHeaders } from '@/api/apiClient';
import type { AuthSecrets } from '@/api/secrets';
import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import { storage } from '@/core/storage';
import { configuration } from '@/platform/configuration';

export const RETURN_LINK = configuration.appLink;

/** URL of the server's page that redirects the user to the other service. */
export function getStartPage(endpoint: string): string {
  const parameters = { auth_origin_url: RETURN_LINK, ...mobileRelatedHeaders };
  const query = Object.entries(parameters)
    .filter(([, value]) => value)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value)}`)
    .join('&');
  return `${ENVIRONMENT_VARIABLES.apiUrl}${endpoint}?${query}`;
}

/** Holds the time at which the user last opened a start page. */
const STORAGE_KEY = 'social-sign-in';

/** How long a return link is accepted, in milliseconds. */
const TIME_TO_SIGN_IN = 15 * 60_000;

/**
 * Accepts a return link from now on. At other times, links with a session are refused, because any web page can open
 * them. The time is stored, because Android may end the app while the user fetches a code from another app.
 */
export const expectReturn = (): void => storage.set(STORAGE_KEY, Date.now());

export const expectNoReturn = (): void => storage.delete(STORAGE_KEY);

export function isExpectedReturn(link: string): boolean {
  return /[?&]auth_token=/.test(link) && (storage.getNumber(STORAGE_KEY) ?? 0) > Date.now() - TIME_TO_SIGN_IN;
}

let takenLink: string | undefined;

/**
 * Returns false for a link that has signed the user in before: on Android, the same link reaches both the open session and
 * the listener for late returns. Setting its tokens again would count as another session.
 */
export function takeReturnLink(link: string): boolean {
  if (link === takenLink) return false;
  takenLink = link;
  expectNoReturn();
  return true;
}

/** Reads the session tokens from the query of the return link. Throws if one is missing. */
export function getSecretsFromReturnLink(link: string): AuthSecrets {
  const pairs = [...link.matchAll(/[?&]([^=#]+)=([^&#]*)/g)];
  const values = Object.fromEntries(pairs.map(([, name, value = '']) => [name, decodeURIComponent(value)]));
  const { uid, auth_token: accessToken, expiry, client_id: client } = values;
  if (!uid || !accessToken || !expiry || !client) throw new Error('The return link brings no whole session.');
  return { uid, accessToken, expiry, client };
}
