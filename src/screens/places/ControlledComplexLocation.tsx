import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { Link } from '@/components/page/Link';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { getCountryCodeFromName } from '@/forms/countriesData';
import { ControlledCountryField } from '@/forms/fields/ControlledCountryField';
import type { FieldName, PartOfForm } from '@/forms/fields/fieldName';
import { FormField, type FormFieldProps } from '@/forms/fields/FormField';
import {
  ControlledAddressField,
  ControlledCityField,
  ControlledPostalCodeField,
} from '@/forms/fields/namedTextFields';
import { useTranslation } from '@/i18n/useTranslation';
import { isFeatureFullyGeocoded } from '@/queries/places/placeParts';
import { type FieldValues, useController, useFormContext, useWatch } from 'react-hook-form';
import { type FormattedLocation, getFormattedLocationFromPlace, getTypedLocation } from './formattedLocation';
import type { ContactControllerNames } from './placeChange';
import { SmartGeocodingLocationField } from './SmartGeocodingLocationField';

interface AddressControllerNames<Values extends FieldValues> {
  useCustomLocationControllerName: FieldName<Values>;
  geocodedLocationControllerName: FieldName<Values>;
  formattedLocationControllerName: FieldName<Values>;
}

interface CustomPlaceholders {
  customAddressPlaceholder?: string;
  customPostalCodePlaceholder?: string;
  customCityPlaceholder?: string;
  customCountryPlaceholder?: string;
}

interface ControlledComplexLocationProps<Values extends FieldValues>
  extends
    Omit<BoxProps, 'children'>,
    AddressControllerNames<Values>,
    ContactControllerNames<Values>,
    CustomPlaceholders {
  requirePreciseAddress?: boolean;
  /** Whether the search suggests the user's saved addresses. */
  showDeliveryPoints?: boolean;
  label?: string;
  geocodedLocationPlaceholder?: string;
}

/**
 * The address fields of a form. The user finds an address by the search, or types it if the search does not know it.
 */
export function ControlledComplexLocation<Values extends FieldValues = never>({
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
}: ControlledComplexLocationProps<Values>) {
  const isTyped = useWatch({ name: useCustomLocationControllerName });

  return (
    <Box {...props}>
      {isTyped ? (
        <CustomLocationFields<Values>
          controllerName={formattedLocationControllerName}
          customAddressPlaceholder={customAddressPlaceholder}
          customPostalCodePlaceholder={customPostalCodePlaceholder}
          customCityPlaceholder={customCityPlaceholder}
          customCountryPlaceholder={customCountryPlaceholder}
        />
      ) : (
        <SmartGeocodingLocationField<Values>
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
      <ToggleCustomLocationField<Values>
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

interface CustomLocationFieldsProps<Values extends FieldValues>
  extends Omit<BoxProps, 'children'>, CustomPlaceholders {
  controllerName: FieldName<Values>;
}

function CustomLocationFields<Values extends FieldValues = never>({
  controllerName,
  customAddressPlaceholder,
  customPostalCodePlaceholder,
  customCityPlaceholder,
  customCountryPlaceholder,
  ...props
}: CustomLocationFieldsProps<Values>) {
  const { setValue } = useFormContext();
  const country: string | null = useWatch({ name: `${controllerName}.countryName` });
  return (
    <Box gap="m" {...props}>
      <ControlledAddressField<PartOfForm<FormattedLocation>>
        controllerName={`${controllerName}.address`}
        placeholder={customAddressPlaceholder}
      />
      <ControlledPostalCodeField<PartOfForm<FormattedLocation>>
        controllerName={`${controllerName}.postalCode`}
        placeholder={customPostalCodePlaceholder}
      />
      <ControlledCityField<PartOfForm<FormattedLocation>>
        controllerName={`${controllerName}.city`}
        placeholder={customCityPlaceholder}
      />
      <ControlledCountryField<PartOfForm<FormattedLocation>>
        controllerName={`${controllerName}.countryName`}
        // Shows the country of a found place even if the list does not offer it, such as Monaco.
        placeholder={country || customCountryPlaceholder}
        onChange={(name) => setValue<string>(`${controllerName}.countryAlpha2`, getCountryCodeFromName(name))}
      />
    </Box>
  );
}

interface ToggleCustomLocationFieldProps<Values extends FieldValues>
  extends
    Omit<FormFieldProps, 'children' | 'controllerName'>,
    Omit<AddressControllerNames<Values>, 'useCustomLocationControllerName'> {
  controllerName: FieldName<Values>;
}

/** Switches between searching and typing an address. The form's values fill the fields that appear. */
function ToggleCustomLocationField<Values extends FieldValues = never>({
  controllerName,
  geocodedLocationControllerName,
  formattedLocationControllerName,
  ...props
}: ToggleCustomLocationFieldProps<Values>) {
  const { t } = useTranslation('commons', { keyPrefix: 'complexLocationFields.toggleCustomLocation' });
  const { getValues, setValue } = useFormContext();
  const { field, fieldState } = useController<FieldValues>({ name: controllerName });
  const isTyped = Boolean(field.value);

  const toggle = () => {
    const place = getValues(geocodedLocationControllerName);
    if (!isTyped) {
      setValue<string>(
        formattedLocationControllerName,
        getTypedLocation(getValues(formattedLocationControllerName)),
      );
    } else if (isFeatureFullyGeocoded(place)) {
      setValue<string>(formattedLocationControllerName, getFormattedLocationFromPlace(place));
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
