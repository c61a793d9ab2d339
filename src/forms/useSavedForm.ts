import { useEffect, useRef } from 'react';
import { type DefaultValues, type FieldValues, useForm, type UseFormProps } from 'react-hook-form';
import { followRecord } from './followRecord';

/**
 * A form over a record that may change while the form is open, by a refetch or another device. Fields that the user has
 * left alone follow the record; fields that were typed in keep their text.
 */
export function useSavedForm<Values extends FieldValues, Sent = Values>({
  values,
  ...props
}: UseFormProps<Values, unknown, Sent> & { values: Values }) {
  const form = useForm({ ...props, defaultValues: values as DefaultValues<Values> });
  const shown = useRef(values);
  // The form's own `values` would bring back what the user has removed from a list.
  useEffect(() => {
    form.setValues(followRecord({ typed: form.getValues(), shown: shown.current, record: values }));
    shown.current = values;
  });
  return form;
}
