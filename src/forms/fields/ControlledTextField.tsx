import { TextField, type TextFieldProps } from '@/components/fields/TextField';
import { type Controlled, createControlledField } from './createControlledField';
import { FormField, type FormFieldProps } from './FormField';
import {
  getShownText,
  getValueFromText,
  type TextFieldValue,
  type TextFieldValueKind,
} from './textFieldValue';

export interface ControlledFormTextFieldProps extends Omit<FormFieldProps, 'children'>, TextFieldValueKind {
  value: TextFieldValue;
  onChange: (value: TextFieldValue) => void;
  textFieldProps?: Omit<TextFieldProps, 'disabled'>;
}

export function MemoizedControlledFormTextField({
  value,
  onChange,
  isNumber = false,
  isNumberButValueIsString = false,
  textFieldProps,
  ...props
}: ControlledFormTextFieldProps) {
  const { label, error, disabled } = props;
  const isNumeric = isNumber || isNumberButValueIsString;

  const handleChangeText = (text: string) => {
    const newValue = getValueFromText(text, { isNumber, isNumberButValueIsString });
    if (newValue !== undefined) onChange(newValue);
  };

  return (
    <FormField {...props}>
      <TextField
        {...textFieldProps}
        disabled={disabled}
        color={error ? 'error' : textFieldProps?.color}
        textInputProps={{
          'aria-label': label,
          ...textFieldProps?.textInputProps,
          ...(isNumeric && { keyboardType: 'numeric' }),
          value: getShownText(value),
          onChangeText: handleChangeText,
        }}
      />
    </FormField>
  );
}

export type ControlledTextFieldProps = Controlled<ControlledFormTextFieldProps>;

export const ControlledTextField = createControlledField(MemoizedControlledFormTextField);
