import { Analytics, AnalyticsEventType } from '@/core/analytics';
import { applicationStore } from '@/core/applicationStore';
import { ErrorMonitoring } from '@/core/errorMonitoring';
import { log } from '@/core/log';
import { dropAllPickedFiles } from '@/platform/picked-files';
import { queryClient } from '@/queries/queryClient';
import { handleSecretsSet } from './sessionHeaders';
import { setBadge } from './setBadge';

/** Ends the session. All sign-outs use this function, which never rejects. */
export async function signOut(): Promise<void> {
  log('signOut', 'Signing out...');
  await Promise.all([
    Analytics.logEvent(AnalyticsEventType.Logout),
    Analytics.setUserProperties({}),
    Analytics.setUserId(undefined),
    setBadge(0),
  ]);
  ErrorMonitoring.clearUser();

  // Cancel running fetches first: their answers must not end up in the cache of the next user.
  void queryClient.cancelQueries();
  queryClient.removeQueries();
  handleSecretsSet(null);
  applicationStore.getState().resetAuthenticationSlice();
  try {
    dropAllPickedFiles();
  } catch (error) {
    ErrorMonitoring.exception(error);
  }
}
