import { apiClient } from '@/api/apiClient';
import { applicationStore } from '@/core/applicationStore';
import { log } from '@/core/log';
import { storage } from '@/core/storage';
import { pushService } from '@/platform/push';
import { operatingSystem } from '@/platform/system';
import { registerForPushNotificationsAsync } from './registerForPushNotifications';

/** Whose pushes the server sends to this device. */
const REGISTERED_USER_KEY = 'push-notifications-user';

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
  if (storage.getNumber(REGISTERED_USER_KEY) === userId) {
    log(LOG_NAME, 'The server already knows, no need to send push token to the API again.');
    return;
  }

  log(LOG_NAME, 'Sending push token to API:');
  const { ok } = await apiClient.endpoints.notifications.addPushNotificationsToken({
    expo_token: { token, platform: operatingSystem, device_name: pushService.getDeviceName() },
  });
  if (!ok || !isSameSession()) return;
  storage.set(REGISTERED_USER_KEY, userId);
  log(LOG_NAME, 'Successfully sent push notifications token.');
}

/** Ends that, under the name of the session that has just ended. */
export async function removePushToken(): Promise<void> {
  storage.delete(REGISTERED_USER_KEY);
  if (!token) return;

  log(LOG_NAME, 'User logged out. Removing push notifications token...');
  const { ok } = await apiClient.endpoints.notifications.deletePushNotificationsToken({
    expo_token: { token },
  });
  if (ok) log(LOG_NAME, 'Successfully deleted push notifications token.');
}
