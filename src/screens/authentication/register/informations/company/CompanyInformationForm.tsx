import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { Box } from '@/components/primitives/Box';
import { useTranslation } from '@/i18n/useTranslation';
import { use } from 'react';
import { RegisterStackContext } from '../../RegisterStackContext';
import { getRolesOfSteps } from '../../roles/getRolesOfSteps';
import { shouldShowCompanyFields } from '../shownGroups';
import { useInformationsForm } from '../useInformationsForm';
import { AddressFields } from './AddressFields';
import { LegalStatusField } from './LegalStatusField';
import { NameField } from './NameField';
import { SIRETField } from './SIRETField';

/** Shops have a name only, carriers' companies are known in full. */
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
