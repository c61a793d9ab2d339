import { TextField, type TextFieldProps } from '@/components/fields/TextField';
import { memo, useState } from 'react';
import { type BirthDateValue, getBirthDateText, getBirthDateValue } from '../dates/birthDate';
import { MASKS } from '../masks/masks';
import { FormField, type FormFieldProps } from './FormField';
import { haveSameProps } from './haveSameProps';

export interface ControlledBirthDateTwinProps extends Omit<FormFieldProps, 'children'> {
  value: BirthDateValue;
  onChange: (value: string) => void;
  textFieldProps?: Omit<TextFieldProps, 'disabled'>;
}

function ControlledBirthDateField({
  value,
  onChange,
  textFieldProps,
  ...props
}: ControlledBirthDateTwinProps) {
  const { label, error, disabled } = props;
  const [typed, setTyped] = useState({ text: getBirthDateText(value), value: value ?? '' });
  // An unfinished date has no value of its own; a value from elsewhere replaces what was typed.
  const text = typed.value === (value ?? '') ? typed.text : getBirthDateText(value);

  const handleChangeText = (newText: string) => {
    const newValue = getBirthDateValue(newText);
    setTyped({ text: newText, value: newValue });
    if (newValue !== (value ?? '')) onChange(newValue);
  };

  return (
    <FormField {...props}>
      <TextField
        {...textFieldProps}
        disabled={disabled}
        color={error ? 'error' : textFieldProps?.color}
        textInputProps={{
          'aria-label': label,
          useMask: true,
          mask: MASKS.date,
          keyboardType: 'numeric',
          ...textFieldProps?.textInputProps,
          value: text,
          onChangeText: handleChangeText,
        }}
      />
    </FormField>
  );
}

export const MemoizedControlledBirthDate = memo(ControlledBirthDateField, haveSameProps(['textFieldProps']));
