import { useSyncExternalStore } from 'react';
import { type FieldError, useFormContext } from 'react-hook-form';

/**
 * The error of a value in the form above. The field renders again only when this error changes. With `fieldState` or
 * `useFormState`, every field would render several times at each validation.
 */
export function useFieldError(name: string): FieldError | undefined {
  const { getFieldState, subscribe } = useFormContext();
  const watch = (onChange: () => void) =>
    subscribe({ name, exact: true, formState: { errors: true }, callback: onChange });
  return useSyncExternalStore(watch, () => getFieldState(name).error);
}
