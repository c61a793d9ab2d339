import { useApplicationStore } from '@/core/applicationStore';
import { useCurrentUser } from './useCurrentUser';

export function useIsSignedIn(): boolean {
  const hasSecrets = useApplicationStore(({ secrets }) => secrets !== null);
  const { currentUser } = useCurrentUser();
  return hasSecrets && currentUser !== null;
}
