import { apiClient } from '@/api/apiClient';
import { getErrorFromResponse } from '@/api/getErrorFromResponse';
import type { User } from '@/api/records/user';
import { prepareImageForUpload } from '@/components/pickers/prepareImageForUpload';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { setCurrentUserLocally } from '@/session/useCurrentUser';
import type { PersonalInformations } from './personalInformations';

/**
 * Saves the profile, then sends the photos of the identity document, which is compared with it. Photos that fail leave
 * the saved profile: another try sends both again.
 */
export async function editUserMutation({
  values: { identityType, identityDocument = [], ...changes },
  user,
  t,
}: { values: PersonalInformations; user: User } & WithTranslation): Promise<User> {
  log('editUserMutation', 'Editing user profile...');
  const response = await apiClient.endpoints.profile.editUser({
    ...changes,
    ...(user.phone && { phone: user.phone }),
  });
  if (!response.ok) throw getErrorFromResponse(response, t);
  const savedUser = response.data.data;
  await setCurrentUserLocally(savedUser);
  if (identityDocument.length === 0) return savedUser;

  const upload = await apiClient.endpoints.profile.uploadProfileDocuments({
    mangopayType: 'IDENTITY_PROOF',
    identityType,
    role: user.role,
    assets: identityDocument.map(prepareImageForUpload),
  });
  if (!upload.ok) throw getErrorFromResponse(upload, t);
  return savedUser;
}
