import { LEGAL_STATUSES } from '@/api/enumerations/users';
import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { Box } from '@/components/primitives/Box';
import { ControlledAddressFields } from '@/forms/fields/ControlledAddressFields';
import { ControlledSelect } from '@/forms/fields/ControlledSelect';
import { ControlledSwitch } from '@/forms/fields/ControlledSwitch';
import { ControlledTextField } from '@/forms/fields/ControlledTextField';
import { useTranslation } from '@/i18n/useTranslation';
import { useWatch } from 'react-hook-form';
import type { CompanyInfos, getLockedGeneralFields } from './companyInfos';

interface GeneralInfosSectionProps {
  lockedFields: ReturnType<typeof getLockedGeneralFields>;
}

export function GeneralInfosSection({ lockedFields }: GeneralInfosSectionProps) {
  const { t } = useTranslation('profile', { keyPrefix: 'companyInfos.sections.general' });
  const { t: tStatuses } = useTranslation('commons', { keyPrefix: 'legalStatuses' });
  const isSubjectToVAT = useWatch<CompanyInfos, 'general.subjectToVAT'>({ name: 'general.subjectToVAT' });

  return (
    <Box gap="m">
      <FieldsSectionTitle marginBottom={undefined}>{t('title')}</FieldsSectionTitle>
      <GeneralTextField name="title" disabled={lockedFields.includes('title')} />
      <ControlledSelect<CompanyInfos>
        controllerName="general.legalStatus"
        label={t('fields.legalStatus.label')}
        placeholder={t('fields.legalStatus.placeholder')}
        items={Object.fromEntries(LEGAL_STATUSES.map((status) => [status, { label: tStatuses(status) }]))}
        disabled={lockedFields.includes('legalStatus')}
      />
      <GeneralTextField name="siret" disabled={lockedFields.includes('siret')} />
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
      textFieldProps={{ textInputProps: { placeholder: t(`${name}.placeholder`), autoCorrect: false } }}
      disabled={disabled}
    />
  );
}
