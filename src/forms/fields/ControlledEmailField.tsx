import { TextFieldIcon } from '@/components/fields/TextFieldIcon';
import { useTranslation } from '@/i18n/useTranslation';
import MailIcon from '@assets/icons/mail.svg';
import type { ReturnKeyTypeOptions } from 'react-native';
import { ControlledTextField, type ControlledTextFieldProps } from './ControlledTextField';

export interface ControlledEmailFieldProps extends Omit<ControlledTextFieldProps, 'textFieldProps'> {
  displayIcon?: boolean;
  placeholder?: string;
  /** The keyboard's Enter, and what it offers to do. */
  onSubmitEditing?: () => void;
  returnKeyType?: ReturnKeyTypeOptions;
}

export function ControlledEmailField({
  displayIcon,
  label,
  placeholder,
  testID,
  onSubmitEditing,
  returnKeyType,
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
          returnKeyType,
        },
      }}
      {...props}
    />
  );
}
