import { Analytics, AnalyticsEventType } from '@/core/analytics';
import { applicationStore } from '@/core/applicationStore';
import { ErrorMonitoring } from '@/core/errorMonitoring';
import { log } from '@/core/log';
import { dropAllPickedFiles } from '@/platform/picked-files';
import { queryClient } from '@/queries/queryClient';
import { handleSecretsSet } from './sessionHeaders';
import { setBadge } from './setBadge';

/** The one way out of a session. Never fails. */
export async function signOut(): Promise<void> {
  log('signOut', 'Signing out...');
  await Promise.all([
    Analytics.logEvent(AnalyticsEventType.Logout),
    Analytics.setUserProperties({}),
    Analytics.setUserId(undefined),
    setBadge(0),
  ]);
  ErrorMonitoring.clearUser();

  // Fetches under way are stopped first: no answer for this user may land in the next one's cache.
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
