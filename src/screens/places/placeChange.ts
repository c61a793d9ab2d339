import type { DeliveryPoint } from '@/api/records/deliveryPoint';
import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import type { FieldName } from '@/forms/fields/fieldName';
import { getPhoneNumberFromFormatted } from '@/forms/phone/phoneNumbers';
import type { FieldValues, UseFormSetValue } from 'react-hook-form';
import { createFeatureFromDeliveryPoint, getFormattedLocationFromPlace } from './formattedLocation';

/** The form's contact fields beside an address. Choosing a saved address fills them in too. */
export interface ContactControllerNames<Values extends FieldValues> {
  nameControllerName?: FieldName<Values>;
  phoneNumberControllerName?: FieldName<Values>;
  complementaryInfosControllerName?: FieldName<Values>;
}

interface AddressForm {
  formattedLocationControllerName: string;
  setValue: UseFormSetValue<FieldValues>;
  setGeocodedLocation: (place: Partial<GeocodedFeature> | null | undefined) => void;
}

export function handleGeocodedFeatureChange({
  geocodedFeature,
  formattedLocationControllerName,
  setValue,
  setGeocodedLocation,
}: AddressForm & { geocodedFeature: Partial<GeocodedFeature> | null | undefined }): void {
  setGeocodedLocation(geocodedFeature);
  setValue(
    formattedLocationControllerName,
    geocodedFeature ? getFormattedLocationFromPlace(geocodedFeature) : {},
  );
}

export function handleDeliveryPointChange({
  deliveryPoint,
  nameControllerName,
  phoneNumberControllerName,
  complementaryInfosControllerName,
  ...form
}: AddressForm & ContactControllerNames<FieldValues> & { deliveryPoint: DeliveryPoint }): void {
  const { title, phone, extra_information } = deliveryPoint;
  const { setValue } = form;
  if (nameControllerName) setValue(nameControllerName, title);
  if (phoneNumberControllerName) setValue(phoneNumberControllerName, getPhoneNumberFromFormatted(phone));
  if (complementaryInfosControllerName) setValue(complementaryInfosControllerName, extra_information);
  handleGeocodedFeatureChange({ ...form, geocodedFeature: createFeatureFromDeliveryPoint(deliveryPoint) });
}
