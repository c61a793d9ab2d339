import { apiClient } from '@/api/apiClient';
import { getErrorFromResponse } from '@/api/getErrorFromResponse';
import type { User } from '@/api/records/user';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';

/** Accepts the terms of service that are in force. */
export async function editUserTOSMutation({
  t,
  currentUser,
}: { currentUser: User | null } & WithTranslation): Promise<{ data: User }> {
  log('editUserTOSMutation', "Editing user's TOS version");
  const response = await apiClient.endpoints.profile.editUser({
    accept_cgu: true,
    accepted_cgu_version: currentUser?.current_cgu_version ?? undefined,
  });
  if (!response.ok) throw getErrorFromResponse(response, t);
  log('editUserTOSMutation', "User's TOS edited");
  return response.data;
}
