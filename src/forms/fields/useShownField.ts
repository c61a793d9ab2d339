import { createContext, type RefObject, use, useEffect, useEffectEvent, useLayoutEffect } from 'react';
import {
  type Control,
  type FieldErrors,
  type FieldValues,
  get,
  useController,
  useFormContext,
} from 'react-hook-form';

/** By form: the names of the values whose messages are on the screen. */
const shownFields = new WeakMap<object, Set<string>>();

/** Whether somebody can read what is wrong with a value. */
export function isFieldShown<Values extends FieldValues, Sent>(
  control: Control<Values, unknown, Sent>,
  name: string,
): boolean {
  return shownFields.get(control)?.has(name) ?? false;
}

/** Whether somebody can read any of a form's errors. */
export function isAnyErrorShown(control: Control, errors: FieldErrors): boolean {
  return [...(shownFields.get(control) ?? [])].some((name) => get(errors, name));
}

/** Set while fields that had been folded away come back. */
export const UnfoldingContext = createContext<RefObject<boolean> | null>(null);

/** Makes a value's field known to its form, which asks it for attention by `focus`. */
export function useShownField(name: string, focus: () => void): void {
  const { field } = useController({ name });
  useEffect(() => field.ref({ focus }));
  useShownMessage(name);
}

/** For what shows the messages of a value, also of one that it does not hold itself. */
export function useShownMessage(name: string): void {
  const { control, getFieldState, clearErrors } = useFormContext();
  useEffect(() => {
    const names = shownFields.get(control) ?? new Set();
    shownFields.set(control, names.add(name));
    return () => void names.delete(name);
  }, [control, name]);

  // Whoever has pressed too early finds the fields that come later without a message, until the next press.
  const isUnfolding = use(UnfoldingContext);
  const begin = useEffectEvent(() => {
    if (!isUnfolding?.current && getFieldState(name).error) clearErrors(name);
  });
  // Before anybody sees it.
  useLayoutEffect(() => begin(), []);
}
