import { useController } from 'react-hook-form';
import {
  MemoizedControlledFormGeocodingField,
  type ControlledFormGeocodingFieldProps,
} from './MemoizedControlledFormGeocodingField';

type ControlledGeocodingProps = Omit<ControlledFormGeocodingFieldProps, 'value' | 'onChange' | 'error'>;

/** A place of the form around it, chosen in the place search. */
export function ControlledGeocoding(props: ControlledGeocodingProps) {
  const { field, fieldState } = useController({ name: props.controllerName });
  return (
    <MemoizedControlledFormGeocodingField
      value={field.value}
      onChange={field.onChange}
      error={fieldState.error}
      {...props}
    />
  );
}
