import { apiClient } from '@/api/apiClient';
import { applicationStore } from '@/core/applicationStore';
import { log } from '@/core/log';
import { storage } from '@/core/storage';
import { pushService } from '@/platform/push';
import { registerForPushNotificationsAsync } from './registerForPushNotifications';

/** Whose notifications the server sends to this device, and to which token. */
const REGISTRATION_KEY = 'push-notifications-registration';

const LOG_NAME = 'usePushNotificationsRegister';

/** Obtained once and kept while the app runs, but never stored. */
let token: string | null = null;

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
