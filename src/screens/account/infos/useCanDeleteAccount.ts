import { apiClient } from '@/api/apiClient';
import type { AccountDeletionCheck } from '@/api/records/user';
import { unwrap } from '@/api/unwrap';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { createRead } from '@/queries/createRead';

export const USE_CAN_DELETE_ACCOUNT_QUERY_KEY = 'USE_CAN_DELETE_ACCOUNT';

export async function queryCanDeleteUser({
  userId,
  t,
}: { userId: number } & WithTranslation): Promise<AccountDeletionCheck> {
  log('queryCanDeleteUser', 'Checking if user can delete their account...');
  const check = unwrap(await apiClient.endpoints.profile.canDeleteAccount(userId), t);
  log('queryCanDeleteUser', 'Received response.');
  return check;
}

export const useCanDeleteAccount = createRead(USE_CAN_DELETE_ACCOUNT_QUERY_KEY, queryCanDeleteUser);
