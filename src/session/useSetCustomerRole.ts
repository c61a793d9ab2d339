import { apiClient } from '@/api/apiClient';
import type { CustomerRole } from '@/api/enumerations/users';
import { getErrorFromResponse } from '@/api/getErrorFromResponse';
import type { User } from '@/api/records/user';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { useMutation } from '@tanstack/react-query';
import { useCurrentUser } from './useCurrentUser';

export async function setCustomerRoleMutation({
  customerRole,
  t,
}: { customerRole: CustomerRole } & WithTranslation): Promise<User> {
  log('setUserSubRole', `Setting customer role to ${customerRole}...`);
  const response = await apiClient.endpoints.profile.editUser({ customer_role: customerRole });
  if (!response.ok) throw getErrorFromResponse(response, t);
  log('setUserSubRole', 'Customer role set.');
  return response.data.data;
}

/** Makes a customer a sender or a carrier; the app follows at once. */
export function useSetCustomerRole({ onSuccess }: { onSuccess?: (user: User) => unknown } = {}) {
  const { t } = useTranslation();
  const { setCurrentUserLocally } = useCurrentUser();

  return useMutation({
    mutationFn: (customerRole: CustomerRole) => setCustomerRoleMutation({ customerRole, t }),
    onSuccess: async (user) => {
      await setCurrentUserLocally(user);
      await onSuccess?.(user);
    },
  });
}
