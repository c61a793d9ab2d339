import { apiClient } from '@/api/apiClient';
import { applicationStore } from '@/core/applicationStore';
import { log } from '@/core/log';
import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import { storage } from '@/core/storage';
import { configuration } from '@/platform/configuration';
import { pushService } from '@/platform/push';
import { useEffect } from 'react';
import { onSignedOut } from './signOut';
import { useCurrentUser } from './useCurrentUser';

/** Whose notifications the server sends to this device, and to which token. */
const REGISTRATION_KEY = 'push-notifications-registration';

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
      log('usePushNotificationsRegister', 'Something failed while getting / setting push token:', error),
    );
    return onSignedOut(removePushToken);
  }, [userId]);
}

/** Makes the server send the signed-in user's notifications here, unless it already does. */
export async function registerPushToken(userId: number): Promise<void> {
  const { secrets } = applicationStore.getState();
  const isSameSession = () => applicationStore.getState().secrets === secrets;

  log(LOG_NAME, 'User is signed in and can receive push notifications. Getting push token...');
  token ??= await registerForPushNotificationsAsync();
  // While the system asked for permission, the user may have signed out, and somebody else in.
  if (!token || !isSameSession()) return;
  const registration = describeRegistration(userId, token);
  if (storage.getString(REGISTRATION_KEY) === registration) {
    log(LOG_NAME, 'The server already knows, no need to send push token to the API again.');
    return;
  }

  log(LOG_NAME, 'Sending push token to API:');
  const { ok } = await apiClient.endpoints.notifications.addPushNotificationsToken({
    expo_token: { token, platform: pushService.getSystemName(), device_name: pushService.getDeviceName() },
  });
  if (!ok || !isSameSession()) return;
  storage.set(REGISTRATION_KEY, registration);
  log(LOG_NAME, 'Successfully sent push notifications token.');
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

/** Ends that, under the name of the session that has just ended. */
export async function removePushToken(): Promise<void> {
  storage.delete(REGISTRATION_KEY);
  if (!token) return;

  log(LOG_NAME, 'User logged out. Removing push notifications token...');
  const { ok } = await apiClient.endpoints.notifications.deletePushNotificationsToken({
    expo_token: { token },
  });
  if (ok) log(LOG_NAME, 'Successfully deleted push notifications token.');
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
  const { projectId } = (configuration.settings.eas ?? {}) as { projectId?: string };
  return pushService.getToken(projectId ?? '');
}
