import type { MangopayType } from '@/api/enumerations/documents';
import { LEGAL_STATUSES } from '@/api/enumerations/users';
import type { Company, UserDocument } from '@/api/records/company';
import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { Box } from '@/components/primitives/Box';
import { ControlledAddressFields } from '@/forms/fields/ControlledAddressFields';
import { ControlledSelect } from '@/forms/fields/ControlledSelect';
import { ControlledSwitch } from '@/forms/fields/ControlledSwitch';
import { ControlledTextField } from '@/forms/fields/ControlledTextField';
import { useTranslation } from '@/i18n/useTranslation';
import { useWatch } from 'react-hook-form';
import { getLatestDocument } from '../../account/documents/userDocuments';
import type { CompanyInfos } from './companyInfos';

interface GeneralInfosSectionProps {
  company: Company;
  documents: UserDocument[];
}

/** The company itself. What a document has proved can no longer be changed; what is still missing can be filled in. */
export function GeneralInfosSection({ company, documents }: GeneralInfosSectionProps) {
  const { t } = useTranslation('profile', { keyPrefix: 'companyInfos.sections.general' });
  const { t: tStatuses } = useTranslation('commons', { keyPrefix: 'legalStatuses' });
  const isSubjectToVAT = useWatch<CompanyInfos, 'general.subjectToVAT'>({ name: 'general.subjectToVAT' });
  const isProved = (type: MangopayType) => getLatestDocument({ documents, type })?.state === 'succeeded';
  const isRegistrationProved = isProved('REGISTRATION_PROOF');
  const isNameProved = isRegistrationProved || isProved('ARTICLES_OF_ASSOCIATION');

  return (
    <Box gap="m">
      <FieldsSectionTitle marginBottom={undefined}>{t('title')}</FieldsSectionTitle>
      <GeneralTextField name="title" disabled={isNameProved && Boolean(company.title)} />
      <ControlledSelect<CompanyInfos>
        controllerName="general.legalStatus"
        label={t('fields.legalStatus.label')}
        placeholder={t('fields.legalStatus.placeholder')}
        items={Object.fromEntries(LEGAL_STATUSES.map((status) => [status, { label: tStatuses(status) }]))}
        disabled={isNameProved && Boolean(company.legal_status)}
      />
      <GeneralTextField name="siret" disabled={isRegistrationProved && Boolean(company.siret)} />
      <ControlledAddressFields<CompanyInfos> path="general." />
      <ControlledSwitch<CompanyInfos>
        controllerName="general.subjectToVAT"
        label={t('fields.subjectToVAT.label')}
      />
      {isSubjectToVAT && <GeneralTextField name="vatNumber" />}
    </Box>
  );
}

function GeneralTextField({ name, disabled }: { name: 'title' | 'siret' | 'vatNumber'; disabled?: boolean }) {
  const { t } = useTranslation('profile', { keyPrefix: 'companyInfos.sections.general.fields' });
  return (
    <ControlledTextField<CompanyInfos>
      controllerName={`general.${name}`}
      label={t(`${name}.label`)}
      textFieldProps={{ textInputProps: { placeholder: t(`${name}.placeholder`) } }}
      disabled={disabled}
    />
  );
}
