import { editUserSurely } from '@/api/editUserSurely';
import { ShownError } from '@/api/getErrorFromResponse';
import type { User } from '@/api/records/user';
import { toDocument } from '@/components/pickers/sendPickedFiles';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { setCurrentUserLocally } from '@/session/useCurrentUser';
import { uploadDocument } from '../documents/uploadLegalDocuments';
import { getLockedFields, type LockedField, type PersonalInformations } from './personalInformations';

/**
 * Saves the profile, then uploads the photos of the identity document, which is checked against the profile. If the
 * upload fails, the profile stays saved.
 */
export async function editUserMutation({
  values: { identityType, identityDocument = [], ...changes },
  user,
  t,
}: { values: PersonalInformations; user: User } & WithTranslation): Promise<User> {
  log('editUserMutation', 'Editing user profile...');
  const { data: savedUser } = await editUserSurely({ changes, t });
  await setCurrentUserLocally(savedUser);
  // Report changes that the server has ignored without an error, as it does for fields that a document has proved.
  const isKept = (name: LockedField) =>
    changes[name] !== undefined && toComparable(changes[name]) !== toComparable(savedUser[name]);
  if (getLockedFields(savedUser).some(isKept))
    throw new ShownError(t('pleaseContactSupport', { ns: 'commons' }));

  const files = identityDocument.map(toDocument);
  const fields = { documents: 'identityDocument' };
  await uploadDocument({ user, mangopayType: 'IDENTITY_PROOF', identityType, files, fields, t });
  return savedUser;
}

const toComparable = (text: string | null) => text?.trim().toLowerCase() ?? '';
