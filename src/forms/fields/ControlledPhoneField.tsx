import { useTranslation } from '@/i18n/useTranslation';
import { ControlledPhone, type ControlledPhoneProps } from './ControlledPhone';

interface ControlledPhoneFieldProps extends ControlledPhoneProps {
  /** The keyboard's Enter. */
  onSubmitEditing?: () => void;
}

export function ControlledPhoneField({ label, onSubmitEditing, ...props }: ControlledPhoneFieldProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'controlledNamedFields.phone' });
  return (
    <ControlledPhone
      label={label || t('label')}
      textFieldProps={{ textInputProps: { placeholder: t('placeholder'), onSubmitEditing } }}
      {...props}
    />
  );
}
