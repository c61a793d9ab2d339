import { useEffect } from 'react';
import type { FieldValues, Path, PathValue, UseFormSetValue } from 'react-hook-form';

type FieldAndValue<Values extends FieldValues> = readonly [Path<Values>, PathValue<Values, Path<Values>>];

/**
 * Sets values from outside the form that its schema reads, but that have no input. Runs after every render, since a
 * reset of the form removes them.
 */
export function useSyncFormFields<Values extends FieldValues>(
  fields: readonly FieldAndValue<Values>[],
  setValue: UseFormSetValue<Values>,
): void {
  useEffect(() => {
    for (const [name, value] of fields) setValue(name, value);
  });
}
