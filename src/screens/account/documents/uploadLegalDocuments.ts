import { apiClient } from '@/api/apiClient';
import type { IdentityProofType, MangopayType } from '@/api/enumerations/documents';
import type { User } from '@/api/records/user';
import { unwrap } from '@/api/unwrap';
import { sendOnce } from '@/api/sendOnce';
import { forgetFiles, sendPickedFiles } from '@/components/pickers/sendPickedFiles';
import { toMiddleOfDay } from '@/core/days';
import { log } from '@/core/log';
import { getApiErrorsKeysToStepKeysTransformer } from '@/forms/serverErrors/getApiErrorsKeysToStepKeysTransformer';
import type { WithTranslation } from '@/i18n/types';
import type { DocumentPickerAsset } from '@/platform/picked-documents';
import { invalidateCurrentUser } from '@/queries/invalidate';
import { parse } from 'date-fns/parse';
import { getIsDocumentSubmitted, getLatestDocument } from './userDocuments';

interface DocumentUpload extends WithTranslation {
  user: User;
  mangopayType: MangopayType;
  /** The pages of one document, in their order. */
  files: DocumentPickerAsset[];
  identityType?: IdentityProofType;
  expiryDate?: Date;
  /** Paths of the form's fields, under which a refusal shows. */
  fields: { documents: string; expiryDate?: string };
}

/** So many files may make up a document. */
export const MAX_FILES = 3;

/**
 * Sends a document for examination if there is one. It goes out once: a form whose next step fails may be sent again
 * with all that it holds.
 */
export async function uploadDocument({ user, files, fields, t, ...upload }: DocumentUpload): Promise<void> {
  const { mangopayType: type } = upload;
  const isSubmitted = ({ documents }: User) => getIsDocumentSubmitted(getLatestDocument({ documents, type }));
  if (files.length === 0) return;
  if (isSubmitted(user)) return forgetFiles(files);

  log('uploadDocument', type);
  await sendOnce({
    name: `${type} of ${user.id}`,
    send: async () => {
      const response = await sendPickedFiles(files, (assets) =>
        apiClient.endpoints.profile.uploadProfileDocuments({ ...upload, assets, role: user.role }),
      );
      return Boolean(unwrap(response, t, toFormKeys(fields)));
    },
    findResult: async () => {
      const { data } = unwrap(await apiClient.endpoints.authentication.validateToken(), t);
      if (!isSubmitted(data)) return undefined;
      forgetFiles(files);
      return true;
    },
  });
  await invalidateCurrentUser();
}

function toFormKeys({ documents, expiryDate = documents }: DocumentUpload['fields']) {
  const attachments = Array.from({ length: MAX_FILES }, (_, index) => [`attachment${index + 1}`, documents]);
  return getApiErrorsKeysToStepKeysTransformer({
    ...Object.fromEntries(attachments),
    expired_at: expiryDate,
  });
}

interface LegalDocuments extends Omit<DocumentUpload, 'files' | 'identityType' | 'expiryDate'> {
  documents: DocumentPickerAsset[];
  /** As typed: "31/12/2027". */
  expiryDate?: string;
}

export async function uploadLegalDocuments({
  documents,
  expiryDate,
  ...upload
}: LegalDocuments): Promise<void> {
  await uploadDocument({
    ...upload,
    files: documents,
    ...(expiryDate && { expiryDate: toMiddleOfDay(parse(expiryDate, 'dd/MM/yyyy', new Date())) }),
  });
}
