import { apiClient } from '@/api/apiClient';
import type { Company, Ubo } from '@/api/records/company';
import type { User } from '@/api/records/user';
import { unwrap } from '@/api/unwrap';
import { makeSure } from '@/api/makeSure';
import { log } from '@/core/log';
import { getApiErrorsKeysToStepKeysTransformer } from '@/forms/serverErrors/getApiErrorsKeysToStepKeysTransformer';
import type { Translate } from '@/i18n/types';
import { QUERIES_INVALIDATORS } from '@/queries/invalidators';
import { queryUbos } from '@/queries/useUbos';
import { setCurrentUserLocally } from '@/session/useCurrentUser';
import { uploadLegalDocuments } from '../../account/documents/uploadLegalDocuments';
import { getCanUserHaveUbos } from '../../account/documents/userDocuments';
import { getDeclarationLook } from './associates';
import { type CompanyInfos, GENERAL_KEYS, getChangedCompany } from './companyInfos';
import { syncUbos } from './syncUbos';

interface CompanyInfosUpdate {
  user: User;
  company: Company;
  values: CompanyInfos;
  currentUbos: Ubo[];
  /** Called for each owner that was added, so that the next save does not add it again if a later step fails. */
  onUboAdded: (index: number, ubo: Ubo) => void;
  t: Translate;
}

/** Runs one step after the other. The first failure ends the save, and the next try continues from there. */
export async function updateCompanyInfosMutation({
  user,
  company,
  values: { general, ubo },
  currentUbos,
  onUboAdded,
  t,
}: CompanyInfosUpdate): Promise<void> {
  log('UpdateCompanyInfosMutation', 'Handling company infos form submit...');
  await updateGeneralInfos({ user, company, general, t });
  const { companyStatusesDocuments: documents, associates } = ubo;
  const fields = { documents: 'ubo.companyStatusesDocuments' };
  await uploadLegalDocuments({ user, documents, mangopayType: 'ARTICLES_OF_ASSOCIATION', fields, t });

  if (!getCanUserHaveUbos(user)) return;
  if (!getDeclarationLook(currentUbos).canEdit) {
    log('UpdateCompanyInfosMutation', 'Ubos cannot be edited, skipping...');
    return;
  }
  try {
    const companyId = company.id;
    const uboDeclarationId = await syncUbos({ companyId, currentUbos, associates, onAdded: onUboAdded, t });
    if (uboDeclarationId === undefined) return;

    log('UpdateCompanyInfosMutation', 'Submitting Ubo declaration...');
    const { submitUboDeclaration } = apiClient.endpoints.profile;
    await makeSure({
      send: async () => unwrap(await submitUboDeclaration({ companyId, uboDeclarationId }), t),
      isDone: async () => !getDeclarationLook(await queryUbos({ companyId, t })).canEdit,
    });
  } finally {
    // The next save compares the form with the owners on the server: refetch them, also after a failure.
    await QUERIES_INVALIDATORS.profile.invalidateUbos();
  }
}

const toGeneralKeys = getApiErrorsKeysToStepKeysTransformer(
  Object.fromEntries(Object.entries(GENERAL_KEYS).map(([field, key]) => [key, `general.${field}`])),
);

async function updateGeneralInfos({
  user,
  company,
  general,
  t,
}: Pick<CompanyInfosUpdate, 'user' | 'company' | 't'> & Pick<CompanyInfos, 'general'>): Promise<void> {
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
  const savedCompany = unwrap(response, t, toGeneralKeys);
  await setCurrentUserLocally({ ...user, company: savedCompany });
  log('updateGeneralInfos', 'General infos updated.');
}
