import { apiClient } from '@/api/apiClient';
import type { PublicProfile } from '@/api/records/userSummary';
import { unwrap } from '@/api/unwrap';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { createRead } from './createRead';

export const USE_PUBLIC_PROFILE_QUERY_KEY = 'USE_PUBLIC_PROFILE';

export async function queryPublicProfile({
  userId,
  t,
}: { userId: number } & WithTranslation): Promise<PublicProfile> {
  log('queryPublicProfile', `Fetching public profile: ${userId}...`);
  const response = await apiClient.endpoints.profile.getPublicProfile(userId);
  const profile = unwrap(response, t, (error) => {
    log('queryPublicProfile', 'An error occurred.', error);
    return error;
  });
  log('queryPublicProfile', `Received public profile: ${userId}.`);
  return profile;
}

export const usePublicProfile = createRead(USE_PUBLIC_PROFILE_QUERY_KEY, queryPublicProfile);
