import { apiClient } from '@/api/apiClient';
import type { User } from '@/api/records/user';
import { unwrap } from '@/api/unwrap';
import { sendPickedFiles } from '@/components/pickers/sendPickedFiles';
import { log } from '@/core/log';
import { ungroupedTextSchema } from '@/forms/schemas/rules';
import { getApiErrorsKeysToStepKeysTransformer } from '@/forms/serverErrors/getApiErrorsKeysToStepKeysTransformer';
import type { WithTranslation } from '@/i18n/types';
import { setCurrentUserLocally } from '@/session/useCurrentUser';
import { uploadLegalDocuments } from '../../account/documents/uploadLegalDocuments';
import type { LegalDocuments } from './legalDocuments';

interface LegalDocumentsUpdate extends WithTranslation {
  user: User;
  values: LegalDocuments;
}

/** Sends what is new, one after the other. The first failure ends the save, and the next try continues from there. */
export async function updateLegalDocuments({ user, values, t }: LegalDocumentsUpdate): Promise<void> {
  const companyId = user.company_id;
  if (!companyId) throw new Error('The user has no company.');
  const { kbis, transportLicense, proInsurance, termsOfService } = values;
  const savedSiret = ungroupedTextSchema.safeParse(user.company?.siret).data;
  if (kbis.siret && kbis.siret !== savedSiret) {
    log('updateLegalDocuments', 'Updating siret...');
    const response = await apiClient.endpoints.profile.editCompany({
      companyId,
      company: { siret: kbis.siret },
    });
    await setCurrentUserLocally({ ...user, company: unwrap(response, t, toFormKeys) });
  }

  const uploads = [
    {
      mangopayType: 'REGISTRATION_PROOF',
      documents: kbis.documents,
      fields: { documents: 'kbis.documents' },
    },
    {
      mangopayType: 'DRIVING_LICENCE',
      documents: transportLicense.documents,
      expiryDate: transportLicense.expiryDate ?? undefined,
      fields: { documents: 'transportLicense.documents', expiryDate: 'transportLicense.expiryDate' },
    },
    {
      mangopayType: 'PRO_INSURANCE',
      documents: proInsurance.documents,
      fields: { documents: 'proInsurance.documents' },
    },
  ] as const;
  for (const upload of uploads) {
    await uploadLegalDocuments({ ...upload, user, t });
  }

  await updateTermsOfService({ companyId, termsOfService, t });
  log('updateLegalDocuments', 'Legal documents updated.');
}

const toFormKeys = getApiErrorsKeysToStepKeysTransformer({
  siret: 'kbis.siret',
  term_of_service: 'termsOfService.documents',
});

/** Uploads new terms, which replace the old ones, or deletes the old ones. */
async function updateTermsOfService({
  companyId,
  termsOfService: { documents, shouldDeleteExistingTermsOfService },
  t,
}: Pick<LegalDocuments, 'termsOfService'> & { companyId: number } & WithTranslation): Promise<void> {
  const [terms] = documents;
  if (!terms && !shouldDeleteExistingTermsOfService) return;

  log('updateLegalDocuments', 'Updating terms of service...');
  const { uploadCompanyTermsOfService, deleteCompanyTermsOfService } = apiClient.endpoints.profile;
  const response = terms
    ? await sendPickedFiles([terms], ([asset]) => uploadCompanyTermsOfService({ companyId, asset: asset! }))
    : await deleteCompanyTermsOfService(companyId);
  unwrap<unknown>(response, t, toFormKeys);
}
