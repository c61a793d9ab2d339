import { dropOldPickedFiles } from '@/components/pickers/useAwaitedPictures';
import { log } from '@/core/log';
import { useSocketEventsListener } from '@/queries/realtime/useSocketEventsListener';
import { usePushNotificationsRegister } from '@/session/pushNotifications';
import { signOut } from '@/session/signOut';
import { useEffect } from 'react';

/**
 * While a user is signed in, registers for notifications and signs out a banned user. At the start, deletes old picked
 * files.
 */
export function SessionWatchers() {
  usePushNotificationsRegister();
  useHandleUserBan();
  useEffect(dropOldPickedFiles, []);
  return null;
}

const BAN_CALLBACKS = {
  'user-banned': () => {
    log('useHandleUserBan', 'User has been banned. Signing out.');
    void signOut();
  },
};

export function useHandleUserBan(): void {
  useSocketEventsListener({ callbacks: BAN_CALLBACKS });
}
