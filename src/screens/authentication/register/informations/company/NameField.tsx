import { ControlledTextField } from '@/forms/fields/ControlledTextField';
import { useTranslation } from '@/i18n/useTranslation';

export function NameField() {
  const { t } = useTranslation('authentication', {
    keyPrefix: 'register.steps.informations.fields.companyName',
  });
  return (
    <ControlledTextField
      controllerName="businessName"
      label={t('label')}
      textFieldProps={{ textInputProps: { placeholder: t('placeholder'), autoComplete: 'organization' } }}
    />
  );
}
