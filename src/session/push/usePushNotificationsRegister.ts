import { log } from '@/core/log';
import { pushService } from '@/platform/push';
import { useEffect } from 'react';
import { onSignedOut } from '../signOut';
import { useCurrentUser } from '../useCurrentUser';
import { registerPushToken, removePushToken } from './pushRegistration';
import { canReceivePushNotifications } from './registerForPushNotifications';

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
