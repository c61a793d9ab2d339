import { TextField, type TextFieldProps } from '@/components/fields/TextField';
import { useState } from 'react';
import { splitNumber } from './textFieldValue';

interface WholeNumberFieldProps<Value> extends TextFieldProps {
  value: Value;
  /** The value as the field shows it. */
  text: string;
  /** Returns the value of a typed text, or undefined to refuse the text. */
  readText: (text: string) => Value | undefined;
  onChange: (value: Value) => void;
}

/**
 * A field for whole numbers, which also accepts other text that is typed or pasted: "42,50" becomes 42, and "60-70"
 * becomes 60. The character after the number stays visible until the field loses focus, and the text behind it is
 * ignored. If it disappeared at once, the next digits would be added to the number.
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
  // A price field turns "0" into 1 €. Show the 0 until the field loses focus, so that the user can type on.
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
