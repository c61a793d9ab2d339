import { TextField, type TextFieldProps } from '@/components/fields/TextField';
import { memo } from 'react';
import { FormField, type FormFieldProps } from './FormField';
import { haveSameProps } from './haveSameProps';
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

function ControlledFormTextField({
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

/** A form redraws all its fields when one changes; the others need not follow. */
export const MemoizedControlledFormTextField = memo(
  ControlledFormTextField,
  haveSameProps(['textFieldProps']),
);
