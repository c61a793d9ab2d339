import { DateField, type DateFieldProps } from '../dates/DateField';
import { createControlledField } from './createControlledField';
import { FormField, type FormFieldProps } from './FormField';

interface ControlledDateTwinProps
  extends
    Omit<FormFieldProps, 'children'>,
    Pick<DateFieldProps, 'value' | 'onChange' | 'firstOpenDate' | 'dateTimePickerProps' | 'textFieldProps'> {
  allowPastDate?: boolean;
}

/** The field without a form: it shows the `value` that it is given. */
function MemoizedControlledDate({
  value,
  onChange,
  allowPastDate = false,
  firstOpenDate,
  dateTimePickerProps,
  textFieldProps,
  disabled,
  ...props
}: ControlledDateTwinProps) {
  const { label, error } = props;
  return (
    <FormField {...props}>
      <DateField
        label={label}
        value={value}
        onChange={onChange}
        firstOpenDate={dateTimePickerProps?.minimumDate ?? firstOpenDate}
        dateTimePickerProps={{ minimumDate: allowPastDate ? undefined : new Date(), ...dateTimePickerProps }}
        disabled={disabled}
        textFieldProps={{
          ...textFieldProps,
          color: error ? 'error' : textFieldProps?.color,
          backgroundColor: 'white',
          borderRadius: 's',
        }}
      />
    </FormField>
  );
}

export const ControlledDate = createControlledField(MemoizedControlledDate);
