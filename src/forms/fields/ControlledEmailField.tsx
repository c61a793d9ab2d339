import { TextFieldIcon } from '@/components/fields/TextFieldIcon';
import { useTranslation } from '@/i18n/useTranslation';
import MailIcon from '@assets/icons/mail.svg';
import { ControlledTextField, type ControlledTextFieldProps } from './ControlledTextField';

export interface ControlledEmailFieldProps extends Omit<ControlledTextFieldProps, 'textFieldProps'> {
  displayIcon?: boolean;
  placeholder?: string;
  /** The keyboard's Enter, which then offers to go on. */
  onSubmitEditing?: () => void;
}

export function ControlledEmailField({
  displayIcon,
  label,
  placeholder,
  testID,
  onSubmitEditing,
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
          onSubmitEditing,
          returnKeyType: onSubmitEditing && 'next',
        },
      }}
      {...props}
    />
  );
}
