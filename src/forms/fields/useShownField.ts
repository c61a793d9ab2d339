import { createContext, type RefObject, use, useEffect, useEffectEvent, useLayoutEffect } from 'react';
import {
  type Control,
  type FieldErrors,
  type FieldValues,
  get,
  useController,
  useFormContext,
} from 'react-hook-form';

/** The names of the values whose messages are visible, by form. */
const shownFields = new WeakMap<object, Set<string>>();

/** Whether the form shows a field for the value, at which an error would be visible. */
export function isFieldShown<Values extends FieldValues, Sent>(
  control: Control<Values, unknown, Sent>,
  name: string,
): boolean {
  return shownFields.get(control)?.has(name) ?? false;
}

/** Whether any of the errors is visible at its field. */
export function isAnyErrorShown(control: Control, errors: FieldErrors): boolean {
  return [...(shownFields.get(control) ?? [])].some((name) => get(errors, name));
}

/** True while a collapsed group of fields expands again, so that its fields keep their error messages. */
export const UnfoldingContext = createContext<RefObject<boolean> | null>(null);

/** Registers the field of a value. The form calls `focus` when the value is invalid. */
export function useShownField(name: string, focus: () => void): void {
  const { field } = useController({ name });
  useEffect(() => field.ref({ focus }));
  useShownMessage(name);
}

/** Registers a component that shows the errors of a value, even if its input edits another value. */
export function useShownMessage(name: string): void {
  const { control, getFieldState, clearErrors } = useFormContext();
  useEffect(() => {
    const names = shownFields.get(control) ?? new Set();
    shownFields.set(control, names.add(name));
    return () => void names.delete(name);
  }, [control, name]);

  // A field that appears after a failed submit has no message until the next submit: the user had no chance to fill
  // it in.
  const isUnfolding = use(UnfoldingContext);
  const begin = useEffectEvent(() => {
    if (!isUnfolding?.current && getFieldState(name).error) clearErrors(name);
  });
  // A layout effect clears the error before the first frame.
  useLayoutEffect(() => begin(), []);
}
