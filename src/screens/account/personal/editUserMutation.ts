import { apiClient } from '@/api/apiClient';
import type { User } from '@/api/records/user';
import { unwrap } from '@/api/unwrap';
import { toDocument } from '@/components/pickers/sendPickedFiles';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { setCurrentUserLocally } from '@/session/useCurrentUser';
import { uploadDocument } from '../documents/uploadLegalDocuments';
import type { PersonalInformations } from './personalInformations';

/**
 * Saves the profile, then sends the photos of the identity document, which is compared with it. Photos that fail leave
 * the saved profile.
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
  const { data: savedUser } = unwrap(response, t);
  await setCurrentUserLocally(savedUser);

  const files = identityDocument.map(toDocument);
  const fields = { documents: 'identityDocument' };
  await uploadDocument({ user, mangopayType: 'IDENTITY_PROOF', identityType, files, fields, t });
  return savedUser;
}
