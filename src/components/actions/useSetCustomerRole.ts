import { editUserSurely } from '@/api/editUserSurely';
import type { CustomerRole } from '@/api/enumerations/users';
import type { User } from '@/api/records/user';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentUser } from '@/session/useCurrentUser';
import { useServerAction } from './useServerAction';

async function setCustomerRoleMutation({
  customerRole,
  t,
}: { customerRole: CustomerRole } & WithTranslation): Promise<User> {
  log('setUserSubRole', `Setting customer role to ${customerRole}...`);
  const { data: user } = await editUserSurely({ changes: { customer_role: customerRole }, t });
  log('setUserSubRole', 'Customer role set.');
  return user;
}

/** Makes a customer a sender or a carrier. The tabs change at once. */
export function useSetCustomerRole({ onDone }: { onDone?: (user: User) => unknown } = {}) {
  const { t } = useTranslation();
  const { setCurrentUserLocally } = useCurrentUser();

  return useServerAction({
    action: (customerRole: CustomerRole) => setCustomerRoleMutation({ customerRole, t }),
    onDone: async ({ result: user }) => {
      await setCurrentUserLocally(user);
      await onDone?.(user);
    },
  });
}
