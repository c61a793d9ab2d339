import { Box } from '@/components/primitives/Box';
import {
  ControlledAddressComplementField,
  ControlledAddressField,
  ControlledCityField,
  ControlledPostalCodeField,
} from '@/forms/fields/namedTextFields';
import { useTranslation } from '@/i18n/useTranslation';

export function AddressFields() {
  const { t } = useTranslation('authentication', { keyPrefix: 'register.steps.informations.fields' });
  return (
    <>
      <ControlledAddressField
        controllerName="companyAddress1"
        label={t('companyAddress1.label')}
        placeholder={t('companyAddress1.placeholder')}
        marginTop="m"
      />
      <ControlledAddressComplementField
        controllerName="companyAddress2"
        label={t('companyAddress2.label')}
        marginTop="m"
      />
      <Box flexDirection="row" gap="m" marginTop="m">
        <ControlledPostalCodeField controllerName="companyPostalCode" flex={1} />
        <ControlledCityField controllerName="companyCity" flex={1} />
      </Box>
    </>
  );
}
