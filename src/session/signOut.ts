import { Analytics, AnalyticsEventType } from '@/core/analytics';
import { applicationStore } from '@/core/applicationStore';
import { ErrorMonitoring } from '@/core/errorMonitoring';
import { log } from '@/core/log';
import { queryClient } from '@/queries/queryClient';
import { forgetSessionHeaders } from './sessionHeaders';
import { setBadge } from './setBadge';

/** What must still reach the server under the name of the session that has just ended. */
const farewells = new Set<() => Promise<void>>();

/** Adds a request to send when a session ends, before its headers are forgotten; the result removes it. */
export function onSignedOut(farewell: () => Promise<void>): () => void {
  farewells.add(farewell);
  return () => void farewells.delete(farewell);
}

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
  const { secrets, resetAuthenticationSlice } = applicationStore.getState();
  // What adds them may go with the session.
  const requests = [...farewells];
  resetAuthenticationSlice();

  if (!secrets) return;
  await Promise.allSettled(requests.map((request) => request()));
  forgetSessionHeaders(secrets);
}
