import { useEffect } from 'react';
import { type FieldValues, useForm, type UseFormProps } from 'react-hook-form';

/** For what the server has: what another device changes comes into the fields that the user has left alone. */
export function useSavedForm<Values extends FieldValues, Sent = Values>(
  props: UseFormProps<Values, unknown, Sent> & { values: Values },
) {
  const form = useForm({ ...props, resetOptions: { keepDirtyValues: true, keepErrors: true } });
  const { subscribe } = form;
  // The form notes which ones the user has changed only while somebody wants to know.
  useEffect(() => subscribe({ formState: { dirtyFields: true }, callback: () => {} }), [subscribe]);
  return form;
}
