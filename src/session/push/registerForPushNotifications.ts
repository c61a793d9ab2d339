import { log } from '@/core/log';
import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import { configuration } from '@/platform/configuration';
import { pushService } from '@/platform/push';

/** Builds without the push service's file cannot register, on either system. */
export function canReceivePushNotifications(): boolean {
  return ENVIRONMENT_VARIABLES.hasAndroidGoogleServicesFile && pushService.isPhysicalDevice();
}

/** The address of this device for notifications, or nothing when there is none or the user does not want any. */
export async function registerForPushNotificationsAsync(): Promise<string | null> {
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
