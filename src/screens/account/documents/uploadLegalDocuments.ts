import { apiClient } from '@/api/apiClient';
import type { MangopayType } from '@/api/enumerations/documents';
import { getErrorFromResponse } from '@/api/getErrorFromResponse';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { prepareDocumentForUpload } from '@/platform/picked-documents';
import type { DocumentPickerAsset } from '@/platform/picked-documents/types';
import { parse } from 'date-fns/parse';

interface LegalDocuments {
  /** The pages of one document, in their order. */
  documents: DocumentPickerAsset[];
  mangopayType: MangopayType;
  /** As typed: "31/12/2027". */
  expiryDate?: string;
}

/** Sends a document of a company for examination. */
export async function uploadLegalDocuments({
  documents,
  mangopayType,
  expiryDate,
  t,
}: LegalDocuments & WithTranslation): Promise<void> {
  log('uploadLegalDocuments', mangopayType);
  const response = await apiClient.endpoints.profile.uploadProfileDocuments({
    mangopayType,
    role: 'company_owner',
    assets: documents.map(prepareDocumentForUpload),
    ...(expiryDate && { expiryDate: getMiddleOfDay(expiryDate) }),
  });
  if (!response.ok) throw getErrorFromResponse(response, t);
}

/** The same day in France, wherever the phone is. */
function getMiddleOfDay(day: string): Date {
  return parse(`${day} 12`, 'dd/MM/yyyy HH', new Date(0));
}
