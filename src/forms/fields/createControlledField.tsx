import type { ComponentType } from 'react';
import { type FieldValues, useController } from 'react-hook-form';
import type { FormFieldProps } from './FormField';
import { useFieldError } from './useFieldError';

/** What a field leaves to the form. */
interface BoundProps extends Pick<FormFieldProps, 'error'> {
  value?: unknown;
  onChange?: unknown;
}

export type Controlled<Props extends BoundProps> = Omit<Props, keyof BoundProps> & {
  /** Path of the value in the form. */
  controllerName: string;
  defaultValue?: Props['value'];
};

/** Binds a field to a value of the form around it. */
export function createControlledField<Props extends BoundProps>(Field: ComponentType<Props>) {
  // React's compiler passes over components without a declaration of their own.
  function ControlledField({ controllerName, defaultValue, ...props }: Controlled<Props>) {
    const { field } = useController<FieldValues>({ name: controllerName, defaultValue });
    const error = useFieldError(controllerName);
    const bound = { value: field.value, onChange: field.onChange, error, controllerName };
    return <Field {...({ ...bound, ...props } as unknown as Props)} />;
  }
  return ControlledField;
}
