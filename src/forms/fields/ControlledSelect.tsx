import { type FieldValues, useController } from 'react-hook-form';
import { Select, type SelectProps } from '../select/Select';
import type { FieldName } from './fieldName';
import { FormField, type FormFieldProps } from './FormField';
import { useFieldError } from './useFieldError';

export interface ControlledSelectFieldProps
  extends
    Omit<FormFieldProps, 'children'>,
    Pick<SelectProps, 'items' | 'title' | 'placeholder' | 'beforeValue'> {
  /** The key of the selected item. */
  value: string | null | undefined;
  onChange: (key: string) => void;
}

/** The field without a form: it shows the `value` that it is given. */
function MemoizedControlledSelect({
  value,
  onChange,
  title,
  items,
  disabled,
  placeholder,
  beforeValue,
  ...props
}: ControlledSelectFieldProps) {
  const { label, error } = props;
  return (
    <FormField {...props}>
      <Select
        label={label}
        selectedItem={value ?? undefined}
        onChange={onChange}
        title={title}
        items={items}
        disabled={disabled}
        placeholder={placeholder}
        error={error}
        beforeValue={beforeValue}
      />
    </FormField>
  );
}

export interface ControlledSelectProps<Values extends FieldValues> extends Omit<
  ControlledSelectFieldProps,
  'value' | 'error' | 'onChange' | 'controllerName'
> {
  controllerName: FieldName<Values>;
  /** Called after the value of the form has changed. */
  onChange?: (key: string) => void;
}

export function ControlledSelect<Values extends FieldValues = never>({
  controllerName,
  onChange,
  ...props
}: ControlledSelectProps<Values>) {
  const { field } = useController<FieldValues>({ name: controllerName });
  const error = useFieldError(controllerName);

  const handleChange = (key: string) => {
    field.onChange(key);
    onChange?.(key);
  };

  return (
    <MemoizedControlledSelect
      value={field.value}
      onChange={handleChange}
      error={error}
      controllerName={controllerName}
      {...props}
    />
  );
}
