import { TextField, type TextFieldProps } from '@/components/fields/TextField';
import { useState } from 'react';
import { splitNumber } from './textFieldValue';

interface WholeNumberFieldProps<Value> extends TextFieldProps {
  value: Value;
  /** The value as it shows. */
  text: string;
  /** The value of a typed text, or undefined when the text is refused. */
  readText: (text: string) => Value | undefined;
  onChange: (value: Value) => void;
}

/**
 * Whole numbers, whatever is typed, pasted or filled in: "42,50" is 42. The separator stays as long as the field is
 * typed in, and takes nothing behind it; if it went, the next digits would join the others.
 */
export function WholeNumberField<Value>({
  value,
  text,
  readText,
  onChange,
  textInputProps,
  ...props
}: WholeNumberFieldProps<Value>) {
  const [typed, setTyped] = useState({ value, separator: '' });
  const separator = typed.value === value ? typed.separator : '';

  const handleChangeText = (newText: string) => {
    const newValue = readText(newText);
    if (newValue === undefined) return;
    setTyped({ value: newValue, separator: splitNumber(newText).separator });
    onChange(newValue);
  };

  return (
    <TextField
      {...props}
      textInputProps={{
        ...textInputProps,
        keyboardType: 'numeric',
        value: separator ? `${text || '0'}${separator}` : text,
        onChangeText: handleChangeText,
        onBlur: (event) => {
          setTyped({ value, separator: '' });
          textInputProps?.onBlur?.(event);
        },
      }}
    />
  );
}
