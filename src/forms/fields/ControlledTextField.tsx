import { TextField, type TextFieldProps } from '@/components/fields/TextField';
import type { FieldValues } from 'react-hook-form';
import { type Controlled, createControlledField } from './createControlledField';
import { FormField, type FormFieldProps } from './FormField';
import {
  getShownText,
  getValueFromText,
  type TextFieldValue,
  type TextFieldValueKind,
} from './textFieldValue';
import { WholeNumberField } from './WholeNumberField';

export interface ControlledFormTextFieldProps extends Omit<FormFieldProps, 'children'>, TextFieldValueKind {
  value: TextFieldValue;
  onChange: (value: TextFieldValue) => void;
  textFieldProps?: Omit<TextFieldProps, 'disabled'>;
}

/** The field without a form: it shows the `value` that it is given. */
function MemoizedControlledFormTextField({
  value,
  onChange,
  isNumber = false,
  isNumberButValueIsString = false,
  textFieldProps,
  ...props
}: ControlledFormTextFieldProps) {
  const { label, error, disabled } = props;
  const text = getShownText(value);
  const fieldProps: TextFieldProps = {
    ...textFieldProps,
    disabled,
    color: error ? 'error' : textFieldProps?.color,
    textInputProps: {
      'aria-label': label,
      ...textFieldProps?.textInputProps,
      value: text,
      onChangeText: onChange,
    },
  };

  return (
    <FormField {...props}>
      {isNumber || isNumberButValueIsString ? (
        <WholeNumberField
          {...fieldProps}
          value={value}
          text={text}
          readText={(newText) => getValueFromText(newText, { isNumber, isNumberButValueIsString })}
          onChange={onChange}
        />
      ) : (
        <TextField {...fieldProps} />
      )}
    </FormField>
  );
}

export type ControlledTextFieldProps<Values extends FieldValues> = Controlled<
  ControlledFormTextFieldProps,
  Values
>;

export const ControlledTextField = createControlledField(MemoizedControlledFormTextField);
