import { apiClient } from '@/api/apiClient';
import { getErrorFromResponse } from '@/api/getErrorFromResponse';
import type { AccountDeletionCheck } from '@/api/records/user';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import type { Expected } from '@/queries/queryOptions';
import { skipToken, useQuery } from '@tanstack/react-query';

interface UserArguments {
  userId: number;
}

export const USE_CAN_DELETE_ACCOUNT_QUERY_KEY = 'USE_CAN_DELETE_ACCOUNT';

export async function queryCanDeleteUser({
  userId,
  t,
}: UserArguments & WithTranslation): Promise<AccountDeletionCheck> {
  log('queryCanDeleteUser', 'Checking if user can delete their account...');
  const response = await apiClient.endpoints.profile.canDeleteAccount(userId);
  if (!response.ok) throw getErrorFromResponse(response, t);
  log('queryCanDeleteUser', 'Received response.');
  return response.data;
}

export function useCanDeleteAccount({ userId }: Expected<UserArguments>) {
  const { t } = useTranslation();
  return useQuery({
    queryKey: [USE_CAN_DELETE_ACCOUNT_QUERY_KEY, { userId }],
    queryFn: userId == null ? skipToken : () => queryCanDeleteUser({ userId, t }),
  });
}
