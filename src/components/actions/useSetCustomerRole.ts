import { apiClient } from '@/api/apiClient';
import type { CustomerRole } from '@/api/enumerations/users';
import type { User } from '@/api/records/user';
import { unwrap } from '@/api/unwrap';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentUser } from '@/session/useCurrentUser';
import { useServerAction } from './useServerAction';

export async function setCustomerRoleMutation({
  customerRole,
  t,
}: { customerRole: CustomerRole } & WithTranslation): Promise<User> {
  log('setUserSubRole', `Setting customer role to ${customerRole}...`);
  const response = await apiClient.endpoints.profile.editUser({ customer_role: customerRole });
  const { data: user } = unwrap(response, t);
  log('setUserSubRole', 'Customer role set.');
  return user;
}

/** Makes a customer a sender or a carrier; the app follows at once. */
export function useSetCustomerRole({ onDone }: { onDone?: (user: User) => unknown } = {}) {
  const { t } = useTranslation();
  const { setCurrentUserLocally } = useCurrentUser();

  return useServerAction({
    action: (customerRole: CustomerRole) => setCustomerRoleMutation({ customerRole, t }),
    onDone: async (user) => {
      await setCurrentUserLocally(user);
      await onDone?.(user);
    },
  });
}
