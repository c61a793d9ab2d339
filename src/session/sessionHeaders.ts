import { apiClient } from '@/api/apiClient';
import { replaceSecretsInHeaders, type AuthSecrets } from '@/api/secrets';
import { applicationStore } from '@/core/applicationStore';
import { log } from '@/core/log';

const { getHeaders, setHeaders } = apiClient.instance;

/** Sets the secrets of a new session, or removes those of an ended one. No other code changes them. */
export function handleSecretsSet(secrets: AuthSecrets | null): void {
  log('handleSecretsSet', secrets ? 'Adding secrets to headers...' : 'Removing secrets headers...');
  setHeaders(replaceSecretsInHeaders(getHeaders(), secrets));
  // Set the headers first: storing the secrets starts the request for the current user, which needs them.
  applicationStore.getState().setSecrets(secrets);
}
