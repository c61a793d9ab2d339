import { TextFieldIcon } from '@/components/fields/TextFieldIcon';
import { useTranslation } from '@/i18n/useTranslation';
import CalendarIcon from '@assets/icons/calendar.svg';
import { TextField, type TextFieldProps } from '@/components/fields/TextField';
import { useState } from 'react';
import type { FieldValues } from 'react-hook-form';
import { type BirthDateValue, getBirthDateText, getBirthDateValue } from '../dates/birthDate';
import { MASKS } from '../masks';
import { type Controlled, createControlledField } from './createControlledField';
import { FormField, type FormFieldProps } from './FormField';

export interface ControlledBirthDateTwinProps extends Omit<FormFieldProps, 'children'> {
  value: BirthDateValue;
  onChange: (value: string) => void;
  textFieldProps?: Omit<TextFieldProps, 'disabled'>;
}

/** The field as it looks, bound to no form. */
export function MemoizedControlledBirthDate({
  value,
  onChange,
  error,
  textFieldProps,
  ...props
}: ControlledBirthDateTwinProps) {
  const { t } = useTranslation('form');
  const { label, disabled } = props;
  const [typed, setTyped] = useState({ text: getBirthDateText(value), value: value ?? '' });
  // An unfinished date has no value of its own; a value from elsewhere replaces what was typed.
  const text = typed.value === (value ?? '') ? typed.text : getBirthDateText(value);

  const handleChangeText = (newText: string) => {
    const newValue = getBirthDateValue(newText);
    setTyped({ text: newText, value: newValue });
    if (newValue !== (value ?? '')) onChange(newValue);
  };

  return (
    // The form takes what is no date for an empty field.
    <FormField error={error && text && !value ? t('invalidDate') : error} {...props}>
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

/** A date that is typed: the form holds it as "yyyy-MM-dd", and an empty text as long as it is none. */
export const ControlledBirthDate = createControlledField(MemoizedControlledBirthDate);

export interface ControlledBirthDateFieldProps<Values extends FieldValues> extends Controlled<
  ControlledBirthDateTwinProps,
  Values
> {
  displayIcon?: boolean;
  placeholder?: string;
}

export function ControlledBirthDateField<Values extends FieldValues = never>({
  displayIcon,
  label,
  placeholder,
  ...props
}: ControlledBirthDateFieldProps<Values>) {
  const { t } = useTranslation('commons', { keyPrefix: 'controlledNamedFields.birthDate' });
  return (
    <ControlledBirthDate<Values>
      label={label || t('label')}
      textFieldProps={{
        beforeInput: displayIcon && <TextFieldIcon icon={CalendarIcon} />,
        textInputProps: { placeholder: placeholder || t('placeholder') },
      }}
      {...props}
    />
  );
}
