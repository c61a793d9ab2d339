import { readJson } from '@/core/readJson';
import { storage } from '@/core/storage';
import { useCurrentUserId } from '@/session/useCurrentUser';
import { useEffect } from 'react';
import { type DefaultValues, type FieldValues, useForm, type UseFormProps } from 'react-hook-form';

const STORAGE_KEY = 'kept-forms';

const keptValues = new Map(readJson<[name: string, values: FieldValues][]>(STORAGE_KEY, []));
const keep = () => storage.set(STORAGE_KEY, JSON.stringify([...keptValues]));

/** For a user who will not come back. */
export function forgetKeptForms(userId: number): void {
  for (const name of keptValues.keys()) if (name.startsWith(`${userId} `)) keptValues.delete(name);
  keep();
}

/**
 * For words that a stray tap, a look at something else or the end of the app would lose: they are there when their user
 * opens the form again. Whoever has sent them forgets them.
 */
export function useKeptForm<Values extends FieldValues, Sent = Values>(
  /** Like that of no other form. */
  formName: string,
  props: UseFormProps<Values, unknown, Sent>,
) {
  const name = `${useCurrentUserId()} ${formName}`;
  const kept = keptValues.get(name) as DefaultValues<Values> | undefined;
  const form = useForm({ ...props, defaultValues: kept ?? props.defaultValues });
  const { subscribe } = form;
  useEffect(
    () =>
      subscribe({
        formState: { values: true },
        callback: ({ values }) => {
          keptValues.set(name, values);
          keep();
        },
      }),
    [name, subscribe],
  );

  const forget = () => {
    keptValues.delete(name);
    keep();
  };
  return { form, forget };
}
