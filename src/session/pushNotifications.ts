import { apiClient } from '@/api/apiClient';
import { getErrorFromResponse, isLastWord } from '@/api/getErrorFromResponse';
import { type AuthSecrets, transformSecretsToHeaders } from '@/api/secrets';
import { applicationStore } from '@/core/applicationStore';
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

/** Holds the user and a checksum of the token for which the server has registered this device. */
const REGISTRATION_KEY = 'push-notifications-registration';

/** Holds the secrets of ended sessions for which the server has not unregistered this device yet. */
const ENDED_SESSIONS_KEY = 'push-notifications-ended-sessions';

const LOG_NAME = 'usePushNotificationsRegister';

/** The device's push token, kept in memory but never stored. */
let token: string | null = null;

/** Registers this device for the notifications of the signed-in user. */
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

/**
 * Unregisters this device after each sign-out, as soon as the server can be reached. Use this hook as long as the app
 * runs.
 */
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

/** Registers this device for the signed-in user, unless the server has done so already. */
export async function registerPushToken(userId: number): Promise<void> {
  const { secrets } = applicationStore.getState();
  const hasSessionEnded = () => applicationStore.getState().secrets !== secrets;

  // Do not unregister this user, who has signed in again.
  setEndedSessions(getEndedSessions().filter(({ uid }) => uid !== secrets?.uid));
  log(LOG_NAME, 'User is signed in and can receive push notifications. Getting push token...');
  token ??= await registerForPushNotificationsAsync();
  // Unregister the previous user before registering this one.
  await leaveEndedSessions();
  // Stop here if the user has signed out while the token was requested.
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
 * Unregisters this device for the user of an ended session. The server accepts only the secrets of that session, so
 * they are stored until it has answered.
 */
async function removePushToken(ended: AuthSecrets): Promise<void> {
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

/** Returns false to try again later. A refusal is final: the server no longer knows the session. */
async function leaveSession(ended: AuthSecrets): Promise<boolean> {
  // Request the token if it is missing, as after a start of the app without a network.
  token ??= await getToken();
  const response = await apiClient.endpoints.notifications.deletePushNotificationsToken(
    { expo_token: { token } },
    { headers: transformSecretsToHeaders(ended) },
  );
  if (response.ok) log(LOG_NAME, 'Successfully deleted push notifications token.');
  return response.ok || isLastWord(getErrorFromResponse(response));
}

/**
 * Identifies the user and the token. After a backup is restored on another phone, the token is different, and so is its
 * checksum. The token itself is never stored.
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

/** Without the push service's configuration file, builds cannot register, not even on iOS. */
function canReceivePushNotifications(): boolean {
  return ENVIRONMENT_VARIABLES.hasAndroidGoogleServicesFile && pushService.isPhysicalDevice();
}

/** Returns the push token of this device, or null if the user refuses or the device cannot receive notifications. */
async function registerForPushNotificationsAsync(): Promise<string | null> {
  if (!canReceivePushNotifications()) {
    log('registerForPushNotificationsAsync', 'Device cannot receive Push Notifications.');
    return null;
  }
  // Create the channel first: without one, Android does not show the request for permission.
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
