import { useEffect } from 'react';
import type { FieldValues, Path, PathValue, UseFormSetValue } from 'react-hook-form';

type FieldAndValue<Values extends FieldValues> = readonly [Path<Values>, PathValue<Values, Path<Values>>];

/**
 * Writes values from outside into fields that nobody fills in, but that the schema looks at; after every draw,
 * since a form that is reset has lost them.
 */
export function useSyncFormFields<Values extends FieldValues>(
  fields: readonly FieldAndValue<Values>[],
  setValue: UseFormSetValue<Values>,
): void {
  useEffect(() => {
    for (const [name, value] of fields) setValue(name, value);
  });
}
