import { log } from '@/core/log';
import { useSocketEventsListener } from '@/queries/realtime/useSocketEventsListener';
import { usePushNotificationsRegister } from '@/session/pushNotifications';
import { signOut } from '@/session/signOut';

/** What listens for as long as somebody is signed in, whichever screen they see. */
export function SessionWatchers() {
  usePushNotificationsRegister();
  useHandleUserBan();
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
