import { presentHeaders } from './transport/headers';
import type { HeaderRecord } from './transport/types';

/** What identifies the session of the signed-in user to the server. */
export interface AuthSecrets {
  accessToken: string | null;
  client: string | null;
  expiry: string | null;
  uid: string | null;
}

export const HEADERS_TO_SECRETS_KEYS = Object.freeze({
  'access-token': 'accessToken',
  client: 'client',
  expiry: 'expiry',
  uid: 'uid',
} as const satisfies Record<string, keyof AuthSecrets>);

export function transformHeadersToSecrets(headers: Pick<Headers, 'get'>): AuthSecrets {
  return {
    accessToken: headers.get('access-token'),
    client: headers.get('client'),
    expiry: headers.get('expiry'),
    uid: headers.get('uid'),
  };
}

export function transformSecretsToHeaders(secrets: AuthSecrets): HeaderRecord {
  return presentHeaders({
    'Token-Type': 'Bearer',
    'access-token': secrets.accessToken,
    client: secrets.client,
    expiry: secrets.expiry,
    uid: secrets.uid,
  });
}

/** Replaces the session's headers, or removes them without new secrets. Headers that describe the device are kept. */
export function replaceSecretsInHeaders(headers: HeaderRecord, secrets: AuthSecrets | null): HeaderRecord {
  const otherHeaders = Object.entries(headers).filter(
    ([header]) => header !== 'Token-Type' && !(header in HEADERS_TO_SECRETS_KEYS),
  );
  return { ...Object.fromEntries(otherHeaders), ...(secrets ? transformSecretsToHeaders(secrets) : {}) };
}
