import { apiClient } from '@/api/apiClient';
import { getErrorFromResponse } from '@/api/getErrorFromResponse';
import type { Company, Ubo } from '@/api/records/company';
import { log } from '@/core/log';
import { getApiErrorsKeysToStepKeysTransformer } from '@/forms/serverErrors/getApiErrorsKeysToStepKeysTransformer';
import type { Translate } from '@/i18n/types';
import { uploadLegalDocuments } from '../../account/documents/uploadLegalDocuments';
import { getDeclarationLook } from './associates';
import { type CompanyInfos, GENERAL_KEYS, getChangedCompany } from './companyInfos';
import { syncUbos } from './syncUbos';

interface CompanyInfosUpdate {
  company: Company;
  values: CompanyInfos;
  currentUbos: Ubo[];
  canHaveUbos: boolean;
  /** Told of what must not be sent again if a later step fails. */
  onArticlesSent: () => void;
  onUboAdded: (index: number, ubo: Ubo) => void;
  t: Translate;
}

/** Step by step: the first failure ends it, and another try goes on from there. */
export async function updateCompanyInfosMutation({
  company,
  values: { general, ubo },
  currentUbos,
  canHaveUbos,
  onArticlesSent,
  onUboAdded,
  t,
}: CompanyInfosUpdate): Promise<void> {
  log('UpdateCompanyInfosMutation', 'Handling company infos form submit...');
  await updateGeneralInfos({ company, general, t });

  const { companyStatusesDocuments: documents, associates } = ubo;
  if (documents.length > 0) {
    await uploadLegalDocuments({ documents, mangopayType: 'ARTICLES_OF_ASSOCIATION', t });
    onArticlesSent();
  }

  if (!canHaveUbos) return;
  if (!getDeclarationLook(currentUbos).canEdit) {
    log('UpdateCompanyInfosMutation', 'Ubos cannot be edited, skipping...');
    return;
  }
  const companyId = company.id;
  const uboDeclarationId = await syncUbos({ companyId, currentUbos, associates, onAdded: onUboAdded, t });
  if (uboDeclarationId === undefined) return;

  log('UpdateCompanyInfosMutation', 'Submitting Ubo declaration...');
  const response = await apiClient.endpoints.profile.submitUboDeclaration({ companyId, uboDeclarationId });
  if (!response.ok) throw getErrorFromResponse(response, t);
}

const toGeneralKeys = getApiErrorsKeysToStepKeysTransformer(
  Object.fromEntries(Object.entries(GENERAL_KEYS).map(([field, key]) => [key, `general.${field}`])),
);

async function updateGeneralInfos({
  company,
  general,
  t,
}: Pick<CompanyInfosUpdate, 'company' | 't'> & Pick<CompanyInfos, 'general'>): Promise<void> {
  const changedCompany = getChangedCompany(company, general);
  if (!changedCompany) {
    log('updateGeneralInfos', 'Values did not change, no need to update.');
    return;
  }
  log('updateGeneralInfos', 'Values changed, updating...');
  const response = await apiClient.endpoints.profile.editCompany({
    companyId: company.id,
    company: changedCompany,
  });
  if (!response.ok) throw toGeneralKeys(getErrorFromResponse(response, t));
  log('updateGeneralInfos', 'General infos updated.');
}
