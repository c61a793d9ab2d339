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

interface ControlledBirthDateTwinProps extends Omit<FormFieldProps, 'children'> {
  value: BirthDateValue;
  onChange: (value: string) => void;
  textFieldProps?: Omit<TextFieldProps, 'disabled'>;
}

/** The field without a form: it shows the `value` that it is given. */
function MemoizedControlledBirthDate({
  value,
  onChange,
  error,
  textFieldProps,
  ...props
}: ControlledBirthDateTwinProps) {
  const { t } = useTranslation('form');
  const { label, disabled } = props;
  const [typed, setTyped] = useState({ text: getBirthDateText(value), value: value ?? '' });
  // The value is empty until the date is complete, so the typed text is kept here. A value set from outside replaces
  // the text.
  const text = typed.value === (value ?? '') ? typed.text : getBirthDateText(value);

  const handleChangeText = (newText: string) => {
    const newValue = getBirthDateValue(newText);
    setTyped({ text: newText, value: newValue });
    if (newValue !== (value ?? '')) onChange(newValue);
  };

  return (
    // The value of an incomplete date is empty: do not say that the field is required.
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

/** A typed date. Its value is "yyyy-MM-dd", or an empty text until the date is complete. */
export const ControlledBirthDate = createControlledField(MemoizedControlledBirthDate);

interface ControlledBirthDateFieldProps<Values extends FieldValues> extends Controlled<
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
