import { apiClient } from '@/api/apiClient';
import { type AuthSecrets, transformSecretsToHeaders } from '@/api/secrets';
import { applicationStore, noteSession } from '@/core/applicationStore';
import { log } from '@/core/log';
import { readJson } from '@/core/readJson';
import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import { storage } from '@/core/storage';
import { configuration } from '@/platform/configuration';
import { whenIdle } from '@/platform/idle';
import { pushService } from '@/platform/push';
import { focusManager } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useCurrentUser } from './useCurrentUser';

/** Whose notifications the server sends to this device, and to which token. */
const REGISTRATION_KEY = 'push-notifications-registration';

/** The secrets of sessions that have ended, while the server still sends their users' notifications here. */
const ENDED_SESSIONS_KEY = 'push-notifications-ended-sessions';

const LOG_NAME = 'usePushNotificationsRegister';

/** Obtained once and kept while the app runs, but never stored. */
let token: string | null = null;

/** Brings the signed-in user's notifications to this device for as long as the session lasts. */
export function usePushNotificationsRegister(): void {
  const { currentUser } = useCurrentUser();
  const userId = currentUser?.id;

  useEffect(() => {
    if (userId === undefined || !canReceivePushNotifications()) return;
    pushService.showInForeground();
    registerPushToken(userId).catch((error) =>
      log(LOG_NAME, 'Something failed while getting / setting push token:', error),
    );
  }, [userId]);
}

/** Takes this device from whoever signs out, as soon as the server can be reached. Lives as long as the app. */
export function usePushNotificationsRemoval(hasNetworkAccess: boolean): void {
  useEffect(
    () =>
      applicationStore.subscribe(({ secrets }, { secrets: earlierSecrets }) => {
        if (earlierSecrets && !secrets) void removePushToken(earlierSecrets);
      }),
    [],
  );
  useEffect(() => {
    if (hasNetworkAccess) return whenIdle(() => void leaveEndedSessions());
  }, [hasNetworkAccess]);
  useEffect(() => focusManager.subscribe((isFocused) => void (isFocused && leaveEndedSessions())), []);
}

/** Makes the server send the signed-in user's notifications here, unless it already does. */
export async function registerPushToken(userId: number): Promise<void> {
  const { secrets } = applicationStore.getState();
  const hasSessionEnded = noteSession();

  // Whoever is back stays.
  setEndedSessions(getEndedSessions().filter(({ uid }) => uid !== secrets?.uid));
  log(LOG_NAME, 'User is signed in and can receive push notifications. Getting push token...');
  token ??= await registerForPushNotificationsAsync();
  // Whoever was here before them leaves first.
  await leaveEndedSessions();
  // Meanwhile the user may have signed out, and somebody else in.
  if (!token || hasSessionEnded()) return;
  const registration = describeRegistration(userId, token);
  if (storage.getString(REGISTRATION_KEY) === registration) {
    log(LOG_NAME, 'The server already knows, no need to send push token to the API again.');
    return;
  }

  log(LOG_NAME, 'Sending push token to API:');
  const { ok } = await apiClient.endpoints.notifications.addPushNotificationsToken({
    expo_token: { token, platform: pushService.getSystemName(), device_name: pushService.getDeviceName() },
  });
  if (!ok) return;
  if (secrets && hasSessionEnded()) return removePushToken(secrets);
  storage.set(REGISTRATION_KEY, registration);
  log(LOG_NAME, 'Successfully sent push notifications token.');
}

/**
 * Makes the server send nobody's notifications here any more. It takes that only under the name of the session that has
 * ended, which is remembered until then.
 */
export async function removePushToken(ended: AuthSecrets): Promise<void> {
  if (!token && !storage.contains(REGISTRATION_KEY)) return;
  storage.delete(REGISTRATION_KEY);
  setEndedSessions([...getEndedSessions(), ended]);
  await leaveEndedSessions();
}

async function leaveEndedSessions(): Promise<void> {
  for (const ended of getEndedSessions()) {
    log(LOG_NAME, 'User logged out. Removing push notifications token...');
    const hasAnswered = await leaveSession(ended).catch(() => false);
    if (hasAnswered) {
      setEndedSessions(getEndedSessions().filter(({ accessToken }) => accessToken !== ended.accessToken));
    }
  }
}

/** Whether the server has heard it; one that no longer knows the session will not do so later either. */
async function leaveSession(ended: AuthSecrets): Promise<boolean> {
  // An app that was started without a network has none yet.
  token ??= await getToken();
  const { ok, status } = await apiClient.endpoints.notifications.deletePushNotificationsToken(
    { expo_token: { token } },
    { headers: transformSecretsToHeaders(ended) },
  );
  if (ok) log(LOG_NAME, 'Successfully deleted push notifications token.');
  return status < 500 && status !== 429;
}

/**
 * A backup brings what the device remembers to a new phone, whose token is another. The token itself is never stored:
 * its checksum is enough to tell.
 */
function describeRegistration(userId: number, pushToken: string): string {
  let checksum = 0;
  for (const character of pushToken) checksum = (checksum * 31 + character.charCodeAt(0)) % 2 ** 32;
  return `${userId}:${checksum}`;
}

function getEndedSessions(): AuthSecrets[] {
  return readJson(ENDED_SESSIONS_KEY, []);
}

function setEndedSessions(sessions: AuthSecrets[]): void {
  if (sessions.length > 0) storage.set(ENDED_SESSIONS_KEY, JSON.stringify(sessions));
  else storage.delete(ENDED_SESSIONS_KEY);
}

/** Builds without the push service's file cannot register, on either system. */
function canReceivePushNotifications(): boolean {
  return ENVIRONMENT_VARIABLES.hasAndroidGoogleServicesFile && pushService.isPhysicalDevice();
}

/** The address of this device for notifications, or nothing when there is none or the user does not want any. */
async function registerForPushNotificationsAsync(): Promise<string | null> {
  if (!canReceivePushNotifications()) {
    log('registerForPushNotificationsAsync', 'Device cannot receive Push Notifications.');
    return null;
  }
  // Android asks the user nothing before there is a channel.
  await pushService.createChannel();
  if (!(await pushService.requestPermission())) {
    log('registerForPushNotificationsAsync', 'Failed to get push token for push notification.');
    return null;
  }
  return getToken();
}

function getToken(): Promise<string> {
  const { projectId } = (configuration.settings.eas ?? {}) as { projectId?: string };
  return pushService.getToken(projectId ?? '');
}
