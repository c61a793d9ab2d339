import { useEffect, useRef } from 'react';
import { type DefaultValues, type FieldValues, useForm, type UseFormProps } from 'react-hook-form';
import { followRecord } from './followRecord';
import { isDeepEqual } from './isDeepEqual';

/**
 * A form for a record that may change while the form is open, through a refetch or another device. Untouched fields
 * take the record's new values, and fields that the user has changed keep theirs.
 */
export function useSavedForm<Values extends FieldValues, Sent = Values>({
  values,
  follow = followRecord,
  ...props
}: UseFormProps<Values, unknown, Sent> & {
  values: Values;
  /** `followSections` for a form whose fields stand in sections. */
  follow?: typeof followRecord;
}) {
  const form = useForm({ ...props, defaultValues: values as DefaultValues<Values> });
  const shown = useRef(values);
  // Do not use the `values` option of `useForm`: it would restore items that the user has removed from a list.
  useEffect(() => {
    if (isDeepEqual(values, shown.current)) return;
    form.setValues(follow({ typed: form.getValues(), shown: shown.current, record: values }));
    shown.current = values;
  });
  return form;
}
