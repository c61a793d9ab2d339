import { TextFieldIcon } from '@/components/fields/TextFieldIcon';
import { useTranslation } from '@/i18n/useTranslation';
import MailIcon from '@assets/icons/mail.svg';
import { ControlledTextField, type ControlledTextFieldProps } from './ControlledTextField';

export interface ControlledEmailFieldProps extends Omit<ControlledTextFieldProps, 'textFieldProps'> {
  displayIcon?: boolean;
  placeholder?: string;
}

export function ControlledEmailField({
  displayIcon,
  label,
  placeholder,
  testID,
  ...props
}: ControlledEmailFieldProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'controlledNamedFields.email' });
  return (
    <ControlledTextField
      label={label || t('label')}
      textFieldProps={{
        beforeInput: displayIcon && <TextFieldIcon icon={MailIcon} />,
        textInputProps: {
          keyboardType: 'email-address',
          textContentType: 'emailAddress',
          autoComplete: 'email',
          autoCorrect: false,
          autoCapitalize: 'none',
          placeholder: placeholder || t('placeholder'),
          testID,
        },
      }}
      {...props}
    />
  );
}
