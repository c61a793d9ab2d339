import { mobileRelatedHeaders } from '@/api/apiClient';
import type { AuthSecrets } from '@/api/secrets';
import { ENVIRONMENT_VARIABLES } from '@/core/settings';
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

/** Reads the session tokens from the query of the return link. Throws if one is missing. */
export function getSecretsFromReturnLink(link: string): AuthSecrets {
  const pairs = [...link.matchAll(/[?&]([^=#]+)=([^&#]*)/g)];
  const values = Object.fromEntries(pairs.map(([, name, value = '']) => [name, decodeURIComponent(value)]));
  const { uid, auth_token: accessToken, expiry, client_id: client } = values;
  if (!uid || !accessToken || !expiry || !client) throw new Error('The return link brings no whole session.');
  return { uid, accessToken, expiry, client };
}
