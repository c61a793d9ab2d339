import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { Link } from '@/components/page/Link';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { getCountryCodeFromName } from '@/forms/countriesData';
import { ControlledCountryField } from '@/forms/fields/ControlledCountryField';
import { FormField, type FormFieldProps } from '@/forms/fields/FormField';
import {
  ControlledAddressField,
  ControlledCityField,
  ControlledPostalCodeField,
} from '@/forms/fields/namedTextFields';
import { useTranslation } from '@/i18n/useTranslation';
import { isFeatureFullyGeocoded } from '@/queries/places/placeParts';
import { useController, useFormContext, useWatch } from 'react-hook-form';
import { getFormattedLocationFromPlace, getTypedLocation } from './formattedLocation';
import type { ContactControllerNames } from './placeChange';
import { SmartGeocodingLocationField } from './SmartGeocodingLocationField';

interface AddressControllerNames {
  useCustomLocationControllerName: string;
  geocodedLocationControllerName: string;
  formattedLocationControllerName: string;
}

interface CustomPlaceholders {
  customAddressPlaceholder?: string;
  customPostalCodePlaceholder?: string;
  customCityPlaceholder?: string;
  customCountryPlaceholder?: string;
}

interface ControlledComplexLocationProps
  extends Omit<BoxProps, 'children'>, AddressControllerNames, ContactControllerNames, CustomPlaceholders {
  requirePreciseAddress?: boolean;
  /** Offers the user's saved addresses. */
  showDeliveryPoints?: boolean;
  label?: string;
  geocodedLocationPlaceholder?: string;
}

/** An address of the form around it: found by the search, or typed where the search does not have it. */
export function ControlledComplexLocation({
  useCustomLocationControllerName,
  geocodedLocationControllerName,
  formattedLocationControllerName,
  nameControllerName,
  phoneNumberControllerName,
  complementaryInfosControllerName,
  requirePreciseAddress,
  showDeliveryPoints,
  label,
  geocodedLocationPlaceholder,
  customAddressPlaceholder,
  customPostalCodePlaceholder,
  customCityPlaceholder,
  customCountryPlaceholder,
  ...props
}: ControlledComplexLocationProps) {
  const isTyped = useWatch({ name: useCustomLocationControllerName });

  return (
    <Box {...props}>
      {isTyped ? (
        <CustomLocationFields
          controllerName={formattedLocationControllerName}
          customAddressPlaceholder={customAddressPlaceholder}
          customPostalCodePlaceholder={customPostalCodePlaceholder}
          customCityPlaceholder={customCityPlaceholder}
          customCountryPlaceholder={customCountryPlaceholder}
        />
      ) : (
        <SmartGeocodingLocationField
          geocodedLocationControllerName={geocodedLocationControllerName}
          formattedLocationControllerName={formattedLocationControllerName}
          nameControllerName={nameControllerName}
          phoneNumberControllerName={phoneNumberControllerName}
          complementaryInfosControllerName={complementaryInfosControllerName}
          requirePreciseAddress={requirePreciseAddress}
          showDeliveryPoints={showDeliveryPoints}
          label={label}
          placeholder={geocodedLocationPlaceholder}
        />
      )}
      <ToggleCustomLocationField
        controllerName={useCustomLocationControllerName}
        geocodedLocationControllerName={geocodedLocationControllerName}
        formattedLocationControllerName={formattedLocationControllerName}
        alignSelf="flex-start"
        marginTop="s"
        marginLeft="s"
      />
    </Box>
  );
}

interface CustomLocationFieldsProps extends Omit<BoxProps, 'children'>, CustomPlaceholders {
  controllerName: string;
}

export function CustomLocationFields({
  controllerName,
  customAddressPlaceholder,
  customPostalCodePlaceholder,
  customCityPlaceholder,
  customCountryPlaceholder,
  ...props
}: CustomLocationFieldsProps) {
  const { setValue } = useFormContext();
  return (
    <Box gap="m" {...props}>
      <ControlledAddressField
        controllerName={`${controllerName}.address`}
        placeholder={customAddressPlaceholder}
      />
      <ControlledPostalCodeField
        controllerName={`${controllerName}.postalCode`}
        placeholder={customPostalCodePlaceholder}
      />
      <ControlledCityField controllerName={`${controllerName}.city`} placeholder={customCityPlaceholder} />
      <ControlledCountryField
        controllerName={`${controllerName}.countryName`}
        placeholder={customCountryPlaceholder}
        onChange={(name) => setValue(`${controllerName}.countryAlpha2`, getCountryCodeFromName(name))}
      />
    </Box>
  );
}

interface ToggleCustomLocationFieldProps
  extends
    Omit<FormFieldProps, 'children' | 'controllerName'>,
    Omit<AddressControllerNames, 'useCustomLocationControllerName'> {
  controllerName: string;
}

/** Leads from the search to typing and back. What shows afterwards is what the form holds. */
export function ToggleCustomLocationField({
  controllerName,
  geocodedLocationControllerName,
  formattedLocationControllerName,
  ...props
}: ToggleCustomLocationFieldProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'complexLocationFields.toggleCustomLocation' });
  const { getValues, setValue } = useFormContext();
  const { field, fieldState } = useController({ name: controllerName });
  const isTyped = Boolean(field.value);

  const toggle = () => {
    const place = getValues(geocodedLocationControllerName);
    if (!isTyped) {
      setValue(formattedLocationControllerName, getTypedLocation(getValues(formattedLocationControllerName)));
    } else if (isFeatureFullyGeocoded(place)) {
      setValue(formattedLocationControllerName, getFormattedLocationFromPlace(place));
    }
    field.onChange(!isTyped);
  };

  return (
    <FormField error={fieldState.error} controllerName={controllerName} {...props}>
      <PressableHighlight hitSlop={{ top: 12, bottom: 12 }} onPress={toggle}>
        <Link variant="bodySmall" color="highlighted" displayArrow={false}>
          {isTyped ? t('useGeocodedLocation') : t('useCustomLocation')}
        </Link>
      </PressableHighlight>
    </FormField>
  );
}
