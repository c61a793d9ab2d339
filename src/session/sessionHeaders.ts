import { apiClient } from '@/api/apiClient';
import { replaceSecretsInHeaders, type AuthSecrets } from '@/api/secrets';
import { applicationStore } from '@/core/applicationStore';
import { log } from '@/core/log';

const { getHeaders, setHeaders } = apiClient.instance;

/** The one place where the secrets of a session enter the app, and leave it. */
export function handleSecretsSet(secrets: AuthSecrets | null): void {
  log('handleSecretsSet', secrets ? 'Adding secrets to headers...' : 'Removing secrets headers...');
  setHeaders(replaceSecretsInHeaders(getHeaders(), secrets));
  // Stored secrets start the request for the current user, which needs the headers.
  applicationStore.getState().setSecrets(secrets);
}
