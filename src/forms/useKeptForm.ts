import { useEffect } from 'react';
import { type DefaultValues, type FieldValues, useForm, type UseFormProps } from 'react-hook-form';

const keptValues = new Map<string, FieldValues>();

/**
 * For words that a stray tap or a look at something else would lose: they are there when the form opens again. Whoever
 * has sent them forgets them.
 */
export function useKeptForm<Values extends FieldValues, Sent = Values>(
  /** Like that of no other form; it names the user where others may write the same. */
  name: string,
  props: UseFormProps<Values, unknown, Sent>,
) {
  const kept = keptValues.get(name) as DefaultValues<Values> | undefined;
  const form = useForm({ ...props, defaultValues: kept ?? props.defaultValues });
  const { subscribe } = form;
  useEffect(
    () =>
      subscribe({ formState: { values: true }, callback: ({ values }) => void keptValues.set(name, values) }),
    [name, subscribe],
  );

  return { form, forget: () => void keptValues.delete(name) };
}
