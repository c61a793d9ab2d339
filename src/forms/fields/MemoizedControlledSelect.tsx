import { memo } from 'react';
import { Select, type SelectProps } from '../select/Select';
import { FormField, type FormFieldProps } from './FormField';
import { haveSameProps } from './haveSameProps';

export interface ControlledSelectFieldProps
  extends
    Omit<FormFieldProps, 'children'>,
    Pick<SelectProps, 'items' | 'title' | 'placeholder' | 'beforeValue'> {
  /** The key of the chosen item. */
  value: string | null | undefined;
  onChange: (key: string) => void;
}

function ControlledSelectField({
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

export const MemoizedControlledSelect = memo(ControlledSelectField, haveSameProps(['items']));
