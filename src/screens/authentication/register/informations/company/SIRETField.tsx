import { ControlledTextField } from '@/forms/fields/ControlledTextField';
import { useTranslation } from '@/i18n/useTranslation';

export function SIRETField() {
  const { t } = useTranslation('authentication', {
    keyPrefix: 'register.steps.informations.fields.companySIRET',
  });
  return (
    <ControlledTextField
      controllerName="companySiret"
      label={t('label')}
      textFieldProps={{ textInputProps: { placeholder: t('placeholder'), keyboardType: 'numeric' } }}
      marginTop="m"
    />
  );
}
