import { memo } from 'react';
import { PhoneField, type PhoneFieldProps } from '../phone/PhoneField';
import type { PhoneFieldValue } from '../phone/phoneFieldValue';
import { FormField, type FormFieldProps } from './FormField';
import { haveSameProps } from './haveSameProps';

export interface ControlledPhoneFieldProps
  extends Omit<FormFieldProps, 'children'>, Pick<PhoneFieldProps, 'onChange' | 'textFieldProps'> {
  value: PhoneFieldValue | null | undefined;
}

function ControllerFormPhoneField({ value, onChange, textFieldProps, ...props }: ControlledPhoneFieldProps) {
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

export const MemoizedControllerFormPhoneField = memo(
  ControllerFormPhoneField,
  haveSameProps(['textFieldProps']),
);
