import { TextFieldIcon } from '@/components/fields/TextFieldIcon';
import { useTranslation } from '@/i18n/useTranslation';
import MailIcon from '@assets/icons/mail.svg';
import type { ReturnKeyTypeOptions } from 'react-native';
import type { FieldValues } from 'react-hook-form';
import { ControlledTextField, type ControlledTextFieldProps } from './ControlledTextField';

interface ControlledEmailFieldProps<Values extends FieldValues> extends Omit<
  ControlledTextFieldProps<Values>,
  'textFieldProps'
> {
  displayIcon?: boolean;
  /** Makes iOS offer and save a password together with this address. */
  isUsername?: boolean;
  placeholder?: string;
  /** Called for the keyboard's Enter, whose label is `returnKeyType`. */
  onSubmitEditing?: () => void;
  returnKeyType?: ReturnKeyTypeOptions;
}

export function ControlledEmailField<Values extends FieldValues = never>({
  displayIcon,
  isUsername,
  label,
  placeholder,
  testID,
  onSubmitEditing,
  returnKeyType,
  ...props
}: ControlledEmailFieldProps<Values>) {
  const { t } = useTranslation('commons', { keyPrefix: 'controlledNamedFields.email' });
  return (
    <ControlledTextField<Values>
      label={label || t('label')}
      textFieldProps={{
        beforeInput: displayIcon && <TextFieldIcon icon={MailIcon} />,
        textInputProps: {
          keyboardType: 'email-address',
          textContentType: isUsername ? 'username' : 'emailAddress',
          autoComplete: 'email',
          autoCorrect: false,
          autoCapitalize: 'none',
          placeholder: placeholder || t('placeholder'),
          testID,
          onSubmitEditing,
          returnKeyType,
          // Keep the keyboard open while the focus moves to the next field.
          submitBehavior: returnKeyType === 'next' ? 'submit' : undefined,
        },
      }}
      {...props}
    />
  );
}
