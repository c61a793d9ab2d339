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
import { getLatestDocument } from './userDocuments';

interface DocumentUpload extends WithTranslation {
  user: User;
  mangopayType: MangopayType;
  /** The pages of one document, in order. */
  files: DocumentPickerAsset[];
  identityType?: IdentityProofType;
  expiryDate?: Date;
  /** Paths of the form's fields that show the server's errors. */
  fields: { documents: string; expiryDate?: string };
}

/** The most files that a document can have. */
export const MAX_FILES = 3;

/**
 * URIs of the files that the server has. After a later step has failed, the form still holds them and is submitted
 * again.
 */
const uploadedFiles = new Set<string>();

/** Uploads a document once, if there is one. */
export async function uploadDocument({ user, files, fields, t, ...upload }: DocumentUpload): Promise<void> {
  const { mangopayType: type } = upload;
  const newFiles = files.filter(({ uri }) => !uploadedFiles.has(uri));
  if (newFiles.length === 0) return;

  log('uploadDocument', type);
  const findLatestId = async () => {
    const { documents } = unwrap(await apiClient.endpoints.authentication.validateToken(), t).data;
    return getLatestDocument({ documents, type })?.id ?? 0;
  };
  await sendOnce({
    // The files are part of the name: other files are another document, even if the answer to the first upload was
    // lost.
    name: [type, user.id, ...newFiles.map(({ uri }) => uri)].join(' '),
    noteBefore: findLatestId,
    send: async () => {
      const response = await sendPickedFiles(newFiles, (assets) =>
        apiClient.endpoints.profile.uploadProfileDocuments({ ...upload, assets, role: user.role }),
      );
      return Boolean(unwrap(response, t, toFormKeys(fields)));
    },
    findResult: async (latestId) => (await findLatestId()) > latestId || undefined,
  });
  forgetFiles(newFiles);
  for (const { uri } of newFiles) uploadedFiles.add(uri);
  void invalidateCurrentUser();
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
  /** The expiry date as typed: "31/12/2027". */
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
