import { useCurrentUser } from './useCurrentUser';

/** Whether newer terms are in force than those that the user has accepted. */
export function useShouldAcceptTermsOfService(): boolean {
  const { currentUser } = useCurrentUser();
  const version = currentUser?.current_cgu_version;
  return Boolean(version) && version !== currentUser?.accepted_cgu_version;
}
