import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { Box } from '@/components/primitives/Box';
import { ControlledSelect } from '@/forms/fields/ControlledSelect';
import { ControlledTextField } from '@/forms/fields/ControlledTextField';
import {
  ControlledAddressComplementField,
  ControlledAddressField,
  ControlledCityField,
  ControlledPostalCodeField,
} from '@/forms/fields/namedTextFields';
import { useTranslation } from '@/i18n/useTranslation';
import { use } from 'react';
import { RegisterStackContext } from '../RegisterStackContext';
import { getRolesOfSteps } from '../roles/getRolesOfSteps';
import type { InformationsStepValues } from './informationsStepData';
import { shouldShowCompanyFields, useInformationsForm } from './shownGroups';

/** Fields about the company: only the name for shops, all fields for carriers. */
export function CompanyInformationForm() {
  const { t } = useTranslation('authentication', { keyPrefix: 'register.steps.informations' });
  const { stepsValues } = use(RegisterStackContext);
  const { values, isLoggedIn } = useInformationsForm();
  const { role } = getRolesOfSteps(stepsValues);

  if (!shouldShowCompanyFields(values, isLoggedIn)) return null;
  return (
    <Box marginTop="l">
      <FieldsSectionTitle>{t('companyTitle')}</FieldsSectionTitle>
      <NameField />
      {role === 'company_owner' && (
        <>
          <LegalStatusField />
          <SIRETField />
          <AddressFields />
        </>
      )}
    </Box>
  );
}

function NameField() {
  const { t } = useTranslation('authentication', {
    keyPrefix: 'register.steps.informations.fields.companyName',
  });
  return (
    <ControlledTextField<InformationsStepValues>
      controllerName="businessName"
      label={t('label')}
      textFieldProps={{
        textInputProps: { placeholder: t('placeholder'), autoCorrect: false, autoComplete: 'organization' },
      }}
    />
  );
}

function LegalStatusField() {
  const { t } = useTranslation('authentication', {
    keyPrefix: 'register.steps.informations.fields.companyLegalStatus',
  });
  const { t: tStatus } = useTranslation('commons', { keyPrefix: 'legalStatuses' });
  return (
    <ControlledSelect<InformationsStepValues>
      controllerName="companyLegalStatus"
      label={t('label')}
      placeholder={t('placeholder')}
      items={{
        business: { label: tStatus('business') },
        soletrader: { label: tStatus('soletrader') },
      }}
      marginTop="m"
    />
  );
}

function SIRETField() {
  const { t } = useTranslation('authentication', {
    keyPrefix: 'register.steps.informations.fields.companySIRET',
  });
  return (
    <ControlledTextField<InformationsStepValues>
      controllerName="companySiret"
      label={t('label')}
      textFieldProps={{ textInputProps: { placeholder: t('placeholder'), keyboardType: 'numeric' } }}
      marginTop="m"
    />
  );
}

function AddressFields() {
  const { t } = useTranslation('authentication', { keyPrefix: 'register.steps.informations.fields' });
  return (
    <>
      <ControlledAddressField<InformationsStepValues>
        controllerName="companyAddress1"
        label={t('companyAddress1.label')}
        placeholder={t('companyAddress1.placeholder')}
        marginTop="m"
      />
      <ControlledAddressComplementField<InformationsStepValues>
        controllerName="companyAddress2"
        label={t('companyAddress2.label')}
        marginTop="m"
      />
      <Box flexDirection="row" gap="m" marginTop="m">
        <ControlledPostalCodeField<InformationsStepValues> controllerName="companyPostalCode" flex={1} />
        <ControlledCityField<InformationsStepValues> controllerName="companyCity" flex={1} />
      </Box>
    </>
  );
}
