import { useController } from 'react-hook-form';
import {
  MemoizedControlledFormGeocodingField,
  type ControlledFormGeocodingFieldProps,
} from './MemoizedControlledFormGeocodingField';

interface ControlledGeocodingProps extends Omit<
  ControlledFormGeocodingFieldProps,
  'value' | 'onChange' | 'error'
> {
  showError?: boolean;
}

/** A place of the form around it, chosen in the place search. */
export function ControlledGeocoding({ showError = true, ...props }: ControlledGeocodingProps) {
  const { field, fieldState } = useController({ name: props.controllerName });
  // Reading it subscribes to it, also while it is not shown.
  const { error } = fieldState;
  return (
    <MemoizedControlledFormGeocodingField
      value={field.value}
      onChange={field.onChange}
      error={showError ? error : undefined}
      {...props}
    />
  );
}
