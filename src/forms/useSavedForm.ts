import { useEffect } from 'react';
import { type FieldValues, useForm, type UseFormProps } from 'react-hook-form';

/**
 * A form over a record that may change while the form is open, by a refetch or another device. Fields that the user has
 * left alone follow the record; fields that were typed in keep their text.
 */
export function useSavedForm<Values extends FieldValues, Sent = Values>(
  props: UseFormProps<Values, unknown, Sent> & { values: Values },
) {
  const form = useForm({ ...props, resetOptions: { keepDirtyValues: true, keepErrors: true } });
  const { subscribe } = form;
  // `keepDirtyValues` works only while something subscribes to `dirtyFields`.
  useEffect(() => subscribe({ formState: { dirtyFields: true }, callback: () => {} }), [subscribe]);
  return form;
}
