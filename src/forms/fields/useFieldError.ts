import { useSyncExternalStore } from 'react';
import { type FieldError, useFormContext } from 'react-hook-form';

/**
 * What is wrong with a value of the form around. Only a new error draws the field again; `fieldState` and
 * `useFormState` do it to every field of the form, several times each time that the form is checked.
 */
export function useFieldError(name: string): FieldError | undefined {
  const { getFieldState, subscribe } = useFormContext();
  const watch = (onChange: () => void) =>
    subscribe({ name, exact: true, formState: { errors: true }, callback: onChange });
  return useSyncExternalStore(watch, () => getFieldState(name).error);
}
