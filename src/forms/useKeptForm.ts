import { readJson } from '@/core/readJson';
import { storage } from '@/core/storage';
import { useCurrentUserId } from '@/session/useCurrentUser';
import { useEffect, useEffectEvent, useState } from 'react';
import { type FieldPath, type FieldValues, get, set, type UseFormProps } from 'react-hook-form';
import type { followRecord } from './followRecord';
import { isDeepEqual } from './isDeepEqual';
import { useSavedForm } from './useSavedForm';
import { completeByDefaults } from './wizard/stepValues';

const STORAGE_KEY = 'kept-forms';

const keptValues = new Map(readJson<[name: string, values: FieldValues][]>(STORAGE_KEY, []));
const keep = () => storage.set(STORAGE_KEY, JSON.stringify([...keptValues]));

/** What the signed-in user has typed into the form of this name, stored on the device. */
export function useKeptValues<Values extends FieldValues>(formName: string) {
  const name = `${useCurrentUserId()} ${formName}`;
  return {
    read: () => keptValues.get(name) as Values | undefined,
    write: (values: Values) => {
      keptValues.set(name, values);
      keep();
    },
    forget: () => {
      keptValues.delete(name);
      keep();
    },
  };
}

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
  keptFields: readonly FieldPath<Values>[];
  /** See `useSavedForm`. */
  follow?: typeof followRecord;
}

/**
 * A form whose typed text survives leaving the screen or closing the app. It is prefilled when the same user opens the
 * form again. Call `forget` once the text has been sent.
 */
export function useKeptForm<Values extends FieldValues, Sent = Values>({
  name,
  values,
  keptFields,
  ...props
}: KeptFormProps<Values, Sent>) {
  const { read, write, forget } = useKeptValues(name);
  const [typedBefore] = useState(() => {
    const stored = read() ?? {};
    return keptFields
      .filter((field) => field in stored && !isDeepEqual(stored[field], get(values, field)))
      .map((field) => [field, stored[field]] as const);
  });
  const prefilledValues = completeByDefaults(values, values);
  for (const [field, value] of typedBefore) set(prefilledValues, field, value);
  const form = useSavedForm<Values, Sent>({ ...props, values: prefilledValues });

  const keepTyped = useEffectEvent((current: Values) => {
    const typed = Object.fromEntries(
      keptFields
        .map((field) => [field, get(current, field)] as const)
        .filter(([field, value]) => !isDeepEqual(value, get(values, field))),
    );
    // The callback also runs when the form follows its record.
    if (!isDeepEqual(typed, read() ?? {})) write(typed);
  });
  const { subscribe } = form;
  useEffect(
    () => subscribe({ formState: { values: true }, callback: ({ values: current }) => keepTyped(current) }),
    [subscribe],
  );

  return { form, forget };
}
