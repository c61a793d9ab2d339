import type { ComponentType } from 'react';
import { type FieldValues, useController } from 'react-hook-form';
import type { FieldName } from './fieldName';
import type { FormFieldProps } from './FormField';
import { useFieldError } from './useFieldError';

/** The properties that the form provides. */
interface BoundProps extends Pick<FormFieldProps, 'error'> {
  value?: unknown;
  onChange?: unknown;
}

export type Controlled<Props extends BoundProps, Values extends FieldValues> = Omit<
  Props,
  keyof BoundProps | 'controllerName'
> & {
  controllerName: FieldName<Values>;
  defaultValue?: Props['value'];
};

/** Binds a field to a value of the form above it. */
export function createControlledField<Props extends BoundProps>(Field: ComponentType<Props>) {
  // Declare the component before returning it: React's compiler skips components that are returned inline.
  function ControlledField<Values extends FieldValues = never>({
    controllerName,
    defaultValue,
    ...props
  }: Controlled<Props, Values>) {
    const { field } = useController<FieldValues>({ name: controllerName, defaultValue });
    const error = useFieldError(controllerName);
    const bound = { value: field.value, onChange: field.onChange, error, controllerName };
    return <Field {...({ ...bound, ...props } as unknown as Props)} />;
  }
  return ControlledField;
}
