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
 * Whole numbers, whatever is typed, pasted or filled in: "42,50" is 42, and "60-70" is 60. The character that ends the
 * number stays visible until the field is left, and what is typed behind it is ignored. Without it, the next digits would
 * join the others.
 */
export function WholeNumberField<Value>({
  value,
  text,
  readText,
  onChange,
  textInputProps,
  ...props
}: WholeNumberFieldProps<Value>) {
  const untouched = { value, digits: text, end: '' };
  const [lastTyped, setLastTyped] = useState(untouched);
  const typed = lastTyped.value === value ? lastTyped : untouched;
  // A price reads "0" as 1 €. The 0 stays visible until the field is left, so that the next digits follow it.
  const digits = Number(typed.digits) === Number(text) ? text : typed.digits;

  const handleChangeText = (newText: string) => {
    const newValue = readText(newText);
    if (newValue === undefined) return;
    setLastTyped({ value: newValue, ...splitNumber(newText) });
    onChange(newValue);
  };

  return (
    <TextField
      {...props}
      textInputProps={{
        ...textInputProps,
        keyboardType: 'numeric',
        value: typed.end ? `${digits || '0'}${typed.end}` : digits,
        onChangeText: handleChangeText,
        onBlur: (event) => {
          setLastTyped(untouched);
          textInputProps?.onBlur?.(event);
        },
      }}
    />
  );
}
