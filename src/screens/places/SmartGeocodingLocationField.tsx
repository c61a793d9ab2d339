import { MAPBOX_TYPES, type MapboxType } from '@/api/enumerations/geocoding';
import type { FieldName } from '@/forms/fields/fieldName';
import { FormField, type FormFieldProps } from '@/forms/fields/FormField';
import { useShownMessage, useShownField } from '@/forms/fields/useShownField';
import { useTranslation } from '@/i18n/useTranslation';
import { type FieldValues, get, useController, useFormContext, useFormState } from 'react-hook-form';
import { getIsDeliveryPoint, type Place } from './deliveryPoints';
import { GeocodingField, type GeocodingFieldProps } from './GeocodingField';
import { getFirstError } from './getFirstError';
import {
  type ContactControllerNames,
  handleDeliveryPointChange,
  handleGeocodedFeatureChange,
} from './placeChange';

interface SearchedAddress extends Pick<GeocodingFieldProps, 'requirePreciseAddress' | 'showDeliveryPoints'> {
  placeholder?: string;
}

interface SmartGeocodingLocationFieldProps<Values extends FieldValues>
  extends
    Omit<FormFieldProps, 'children' | 'error' | 'controllerName'>,
    SearchedAddress,
    ContactControllerNames<Values> {
  geocodedLocationControllerName: FieldName<Values>;
  formattedLocationControllerName: FieldName<Values>;
}

/** Searches an address or suggests saved ones. The form gets the chosen place, and the parts of its address. */
export function SmartGeocodingLocationField<Values extends FieldValues = never>({
  geocodedLocationControllerName,
  formattedLocationControllerName,
  nameControllerName,
  phoneNumberControllerName,
  complementaryInfosControllerName,
  ...props
}: SmartGeocodingLocationFieldProps<Values>) {
  const { setValue } = useFormContext();
  const { field, fieldState } = useController<FieldValues>({ name: geocodedLocationControllerName });
  // Read `error` at every render: reading it subscribes the field to changes of the error.
  const { error } = fieldState;
  const formattedLocationError = useFormattedLocationError(formattedLocationControllerName);
  useStandForAddress({ formattedLocationControllerName, geocodedLocationControllerName });

  const handleChange = (place: Place) => {
    const form = { formattedLocationControllerName, setValue, setGeocodedLocation: field.onChange };
    if (!getIsDeliveryPoint(place)) handleGeocodedFeatureChange({ ...form, geocodedFeature: place });
    else if (props.showDeliveryPoints) {
      handleDeliveryPointChange({
        ...form,
        deliveryPoint: place,
        nameControllerName,
        phoneNumberControllerName,
        complementaryInfosControllerName,
      });
    }
  };

  return (
    <MemoizedGeocodedLocationField
      value={field.value}
      onChange={handleChange}
      error={error ? getFirstError(error) : formattedLocationError}
      controllerName={geocodedLocationControllerName}
      {...props}
    />
  );
}

interface GeocodedLocationFieldProps extends Omit<FormFieldProps, 'children'>, SearchedAddress {
  value: GeocodingFieldProps['selectedItem'];
  onChange: GeocodingFieldProps['onSelect'];
}

/** The field without its binding to a form. */
function MemoizedGeocodedLocationField({
  value,
  onChange,
  label,
  placeholder,
  requirePreciseAddress = false,
  showDeliveryPoints = false,
  ...props
}: GeocodedLocationFieldProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'complexLocationFields.geocodedLocation' });
  const shownLabel = label || t('label');
  return (
    <FormField label={shownLabel} {...props}>
      <GeocodingField
        label={shownLabel}
        selectedItem={value}
        onSelect={onChange}
        options={{ types: getMapboxTypes({ requirePreciseAddress }) }}
        requirePreciseAddress={requirePreciseAddress}
        showDeliveryPoints={showDeliveryPoints}
        textFieldProps={{
          color: props.error ? 'error' : undefined,
          textInputProps: { placeholder: placeholder || t('placeholder') },
        }}
      />
    </FormField>
  );
}

const WIDE_PLACES = ['country', 'region', 'district'];

function getMapboxTypes({ requirePreciseAddress }: { requirePreciseAddress: boolean }): MapboxType[] {
  return requirePreciseAddress ? ['address'] : MAPBOX_TYPES.filter((type) => !WIDE_PLACES.includes(type));
}

/** Returns the first error among the parts of an address. */
function useFormattedLocationError(name: string) {
  const { errors } = useFormState();
  return getFirstError(get(errors, name));
}

/**
 * The server may refuse the street, which has no field of its own here: show the message at this field and focus it.
 */
function useStandForAddress({
  formattedLocationControllerName,
  geocodedLocationControllerName,
}: Pick<
  SmartGeocodingLocationFieldProps<FieldValues>,
  'formattedLocationControllerName' | 'geocodedLocationControllerName'
>) {
  const { setFocus } = useFormContext();
  useShownMessage(formattedLocationControllerName);
  useShownField(`${formattedLocationControllerName}.address`, () => setFocus(geocodedLocationControllerName));
}
