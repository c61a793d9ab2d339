import { useCurrentUser } from './useCurrentUser';

/** For those who need to know nothing else about the user. */
export function useIsSignedIn(): boolean {
  return useCurrentUser().isSignedIn;
}
