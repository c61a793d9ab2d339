import { TextFieldIcon } from '@/components/fields/TextFieldIcon';
import { useTranslation } from '@/i18n/useTranslation';
import CalendarIcon from '@assets/icons/calendar.svg';
import { ControlledBirthDate, type ControlledBirthDateProps } from './ControlledBirthDate';

export interface ControlledBirthDateFieldProps extends ControlledBirthDateProps {
  displayIcon?: boolean;
  placeholder?: string;
}

export function ControlledBirthDateField({
  displayIcon,
  label,
  placeholder,
  ...props
}: ControlledBirthDateFieldProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'controlledNamedFields.birthDate' });
  return (
    <ControlledBirthDate
      label={label || t('label')}
      textFieldProps={{
        beforeInput: displayIcon && <TextFieldIcon icon={CalendarIcon} />,
        textInputProps: { placeholder: placeholder || t('placeholder') },
      }}
      {...props}
    />
  );
}
