import { useTranslation } from '@/i18n/useTranslation';
import { ControlledPhone, type ControlledPhoneProps } from './ControlledPhone';

export function ControlledPhoneField({ label, ...props }: ControlledPhoneProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'controlledNamedFields.phone' });
  return (
    <ControlledPhone
      label={label || t('label')}
      textFieldProps={{ textInputProps: { placeholder: t('placeholder') } }}
      {...props}
    />
  );
}
