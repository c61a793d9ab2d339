import { readJson } from '@/core/readJson';
import { storage } from '@/core/storage';
import { useCurrentUserId } from '@/session/useCurrentUser';
import { useEffect, useEffectEvent, useState } from 'react';
import type { FieldValues, UseFormProps } from 'react-hook-form';
import { isDeepEqual } from './isDeepEqual';
import { useSavedForm } from './useSavedForm';

const STORAGE_KEY = 'kept-forms';

const keptValues = new Map(readJson<[name: string, values: FieldValues][]>(STORAGE_KEY, []));
const keep = () => storage.set(STORAGE_KEY, JSON.stringify([...keptValues]));

/** Deletes all typed text of a user, for example with their account. */
export function forgetKeptForms(userId: number): void {
  for (const name of keptValues.keys()) if (name.startsWith(`${userId} `)) keptValues.delete(name);
  keep();
}

interface KeptFormProps<Values extends FieldValues, Sent> extends UseFormProps<Values, unknown, Sent> {
  /** Identifies the form, so each form needs a name of its own. */
  name: string;
  /** The initial values. Untouched fields change with them. */
  values: Values;
  /** The fields whose typed text is stored. Leave out prices and choices, which depend on a record that may change. */
  keptFields: readonly (keyof Values & string)[];
}

/**
 * A form whose typed text survives leaving the screen or closing the app. It is prefilled when the same user opens the
 * form again. Call `forget` once the text has been sent.
 */
export function useKeptForm<Values extends FieldValues, Sent = Values>({
  name: formName,
  values,
  keptFields,
  ...props
}: KeptFormProps<Values, Sent>) {
  const name = `${useCurrentUserId()} ${formName}`;
  const pickTyped = (typed: FieldValues = {}) =>
    Object.fromEntries(
      keptFields
        .filter((field) => field in typed && !isDeepEqual(typed[field], values[field]))
        .map((field) => [field, typed[field]]),
    ) as Partial<Values>;
  const [typedBefore] = useState(() => pickTyped(keptValues.get(name)));
  const form = useSavedForm<Values, Sent>({ ...props, values: { ...values, ...typedBefore } });

  const keepTyped = useEffectEvent((current: Values) => {
    keptValues.set(name, pickTyped(current));
    keep();
  });
  const { subscribe } = form;
  useEffect(
    () => subscribe({ formState: { values: true }, callback: ({ values: current }) => keepTyped(current) }),
    [subscribe],
  );

  const forget = () => {
    keptValues.delete(name);
    keep();
  };
  return { form, forget };
}
