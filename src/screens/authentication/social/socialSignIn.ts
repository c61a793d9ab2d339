import { mobileRelatedHeaders } from '@/api/apiClient';
import type { AuthSecrets } from '@/api/secrets';
import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import { configuration } from '@/platform/configuration';

export const RETURN_LINK = configuration.appLink;

/** Where the server takes over and leads the user to the provider. */
export function getStartPage(endpoint: string): string {
  const parameters = { auth_origin_url: RETURN_LINK, ...mobileRelatedHeaders };
  const query = Object.entries(parameters)
    .filter(([, value]) => value)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value)}`)
    .join('&');
  return `${ENVIRONMENT_VARIABLES.apiUrl}${endpoint}?${query}`;
}

/** The session that the server hands back in the query of its return link. Throws when it is not whole. */
export function getSecretsFromReturnLink(link: string): AuthSecrets {
  const pairs = [...link.matchAll(/[?&]([^=#]+)=([^&#]*)/g)];
  const values = Object.fromEntries(pairs.map(([, name, value = '']) => [name, decodeURIComponent(value)]));
  const { uid, auth_token: accessToken, expiry, client_id: client } = values;
  if (!uid || !accessToken || !expiry || !client) throw new Error('The return link brings no whole session.');
  return { uid, accessToken, expiry, client };
}
