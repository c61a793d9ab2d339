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
  /** Told of each owner who must not be added again if a later step fails. */
  onUboAdded: (index: number, ubo: Ubo) => void;
  t: Translate;
}

/** Step by step: the first failure ends it, and another try goes on from there. */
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
    // Another try compares the form with what has arrived.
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
