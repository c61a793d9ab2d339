import { tellUserAgent } from '@/api/tellUserAgent';
import { ErrorMonitoring } from '@/core/errorMonitoring';
import { log } from '@/core/log';
import { useSocketEventsListener } from '@/queries/realtime/useSocketEventsListener';
import { usePushNotificationsRegister } from '@/session/push/usePushNotificationsRegister';
import { signOut } from '@/session/signOut';
import { useEffect } from 'react';

/** What listens for as long as somebody is signed in, whichever screen they see. */
export function SessionWatchers() {
  usePushNotificationsRegister();
  useHandleUserBan();
  // Starting the web engine of an iPhone takes a while, which nobody should wait for before signing in.
  useEffect(() => void tellUserAgent().catch(ErrorMonitoring.exception), []);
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
