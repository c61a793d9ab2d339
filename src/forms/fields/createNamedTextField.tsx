import type { TextInputProps } from '@/components/fields/TextInput';
import { useTranslation } from '@/i18n/useTranslation';
import { ControlledTextField, type ControlledTextFieldProps } from './ControlledTextField';
import type { TextFieldValueKind } from './textFieldValue';

type NamedText =
  'firstName' | 'lastName' | 'address' | 'addressComplement' | 'postalCode' | 'city' | 'complementaryInfos';

export interface NamedTextFieldProps extends ControlledTextFieldProps {
  placeholder?: string;
}

/** A text field that knows what it asks for. What the form gives it is stronger. */
export function createNamedTextField(
  name: NamedText,
  { textInputProps, ...kind }: TextFieldValueKind & { textInputProps?: TextInputProps } = {},
) {
  return function NamedTextField({ label, placeholder, ...props }: NamedTextFieldProps) {
    const { t } = useTranslation('commons', { keyPrefix: `controlledNamedFields.${name}` });
    return (
      <ControlledTextField
        label={label || t('label')}
        textFieldProps={{
          textInputProps: { ...textInputProps, placeholder: placeholder || t('placeholder') },
        }}
        {...kind}
        {...props}
      />
    );
  };
}
