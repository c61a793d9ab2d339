import { useTranslation } from '@/i18n/useTranslation';
import type { FieldValues } from 'react-hook-form';
import { PhoneField, type PhoneFieldProps } from '../phone/PhoneField';
import type { PhoneFieldValue } from '../phone/phoneFieldValue';
import { type Controlled, createControlledField } from './createControlledField';
import { FormField, type FormFieldProps } from './FormField';

interface PhoneTwinProps
  extends Omit<FormFieldProps, 'children'>, Pick<PhoneFieldProps, 'onChange' | 'textFieldProps'> {
  value: PhoneFieldValue | null | undefined;
}

/** The field without a form: it shows the `value` that it is given. */
function MemoizedControllerFormPhoneField({ value, onChange, textFieldProps, ...props }: PhoneTwinProps) {
  const { label, error, disabled } = props;
  return (
    <FormField {...props}>
      <PhoneField
        value={value ?? undefined}
        onChange={onChange}
        textFieldProps={{
          ...textFieldProps,
          disabled,
          color: error ? 'error' : textFieldProps?.color,
          textInputProps: { 'aria-label': label, ...textFieldProps?.textInputProps },
        }}
      />
    </FormField>
  );
}

const ControlledPhone = createControlledField(MemoizedControllerFormPhoneField);

interface ControlledPhoneFieldProps<Values extends FieldValues> extends Controlled<PhoneTwinProps, Values> {
  /** Called for the keyboard's Enter. */
  onSubmitEditing?: () => void;
}

export function ControlledPhoneField<Values extends FieldValues = never>({
  label,
  onSubmitEditing,
  ...props
}: ControlledPhoneFieldProps<Values>) {
  const { t } = useTranslation('commons', { keyPrefix: 'controlledNamedFields.phone' });
  return (
    <ControlledPhone<Values>
      label={label || t('label')}
      textFieldProps={{ textInputProps: { placeholder: t('placeholder'), onSubmitEditing } }}
      {...props}
    />
  );
}
