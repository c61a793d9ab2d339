import { RadioButtons, type RadioButtonsProps } from '../choices/RadioButtons';
import { createControlledField } from './createControlledField';
import { FormField, type FormFieldProps } from './FormField';
import { getValueFromText } from './textFieldValue';

interface ControlledRadioButtonsTwinProps
  extends Omit<FormFieldProps, 'children'>, Pick<RadioButtonsProps, 'items' | 'variant' | 'nbPerRow'> {
  value: string | number | null | undefined;
  onChange: (value: string | number) => void;
  /** Stores the selected key as a whole number. */
  isNumber?: boolean;
  /** The name of a group without a label, for screen readers. */
  'aria-label'?: string;
}

/** The field without a form: it shows the `value` that it is given. */
function MemoizedControlledFormRadioButtonsField({
  value,
  onChange,
  items,
  variant,
  nbPerRow,
  isNumber = false,
  'aria-label': name,
  ...props
}: ControlledRadioButtonsTwinProps) {
  const choose = (key: string) => {
    const newValue = getValueFromText(key, { isNumber });
    if (newValue != null) onChange(newValue);
  };

  return (
    <FormField {...props}>
      <RadioButtons
        aria-label={name ?? props.label}
        items={items}
        variant={variant}
        nbPerRow={nbPerRow}
        value={value == null ? undefined : String(value)}
        onChange={choose}
      />
    </FormField>
  );
}

export const ControlledRadioButtons = createControlledField(MemoizedControlledFormRadioButtonsField);
