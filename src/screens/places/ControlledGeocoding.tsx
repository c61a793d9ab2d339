import { Box } from '@/components/primitives/Box';
import type { FieldName } from '@/forms/fields/fieldName';
import { FormField, type FormFieldProps } from '@/forms/fields/FormField';
import type { ReactElement } from 'react';
import { type FieldValues, useController } from 'react-hook-form';
import { GeocodingField, type GeocodingFieldProps } from './GeocodingField';
import { getFirstError } from './getFirstError';

interface ControlledGeocodingProps<Values extends FieldValues> extends Omit<
  ControlledFormGeocodingFieldProps,
  'value' | 'onChange' | 'error' | 'controllerName'
> {
  controllerName: FieldName<Values>;
  showError?: boolean;
}

/** A form field for a place, which is chosen in the place search. */
export function ControlledGeocoding<Values extends FieldValues = never>({
  showError = true,
  ...props
}: ControlledGeocodingProps<Values>) {
  const { field, fieldState } = useController<FieldValues>({ name: props.controllerName });
  // Read `error` at every render: reading it subscribes the field to changes of the error.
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

interface ControlledFormGeocodingFieldProps
  extends
    Omit<FormFieldProps, 'error' | 'children'>,
    Pick<GeocodingFieldProps, 'textFieldProps' | 'showCurrentLocation' | 'showRecentLocations'> {
  value: GeocodingFieldProps['selectedItem'];
  onChange: GeocodingFieldProps['onSelect'];
  /** The error of the place, or a record with the errors of its members. */
  error?: object;
  /** An element to render beside the field, such as a button. */
  afterGeocodingField?: ReactElement;
}

/** The field without its binding to a form. */
function MemoizedControlledFormGeocodingField({
  value,
  onChange,
  error,
  textFieldProps,
  showCurrentLocation,
  showRecentLocations,
  afterGeocodingField,
  ...props
}: ControlledFormGeocodingFieldProps) {
  const firstError = getFirstError(error);
  return (
    <FormField error={firstError} {...props}>
      <Box flexDirection="row" alignItems="center">
        <GeocodingField
          label={props.label}
          selectedItem={value}
          onSelect={onChange}
          textFieldProps={{ ...textFieldProps, ...(firstError && { color: 'error' }) }}
          showCurrentLocation={showCurrentLocation}
          showRecentLocations={showRecentLocations}
        />
        {afterGeocodingField}
      </Box>
    </FormField>
  );
}
