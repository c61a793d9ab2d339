import { useCurrentUser } from './useCurrentUser';

/** Whether a customer has yet to say if they send or carry. */
export function useShouldSelectCustomerRole(): boolean {
  const { currentUser } = useCurrentUser();
  return currentUser?.role === 'customer' && !currentUser.customer_role;
}
