import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import type { RadioItems } from '@/forms/choices/RadioButtons';
import { ControlledBirthDateField } from '@/forms/fields/ControlledBirthDateField';
import { ControlledCheckboxAndContent } from '@/forms/fields/ControlledCheckboxAndContent';
import {
  ControlledComplementaryInfosField,
  ControlledAddressComplementField,
  ControlledAddressField,
  ControlledCityField,
  ControlledPostalCodeField,
  ControlledFirstNameField,
  ControlledIbanField,
  ControlledLastNameField,
} from '@/forms/fields/namedTextFields';
import { ControlledCountryField, ControlledNationalityField } from '@/forms/fields/ControlledCountryField';
import { ControlledDate } from '@/forms/fields/ControlledDate';
import { ControlledEmailField } from '@/forms/fields/ControlledEmailField';
import { ControlledFormat } from '@/forms/fields/ControlledFormat';
import { ControlledImagesPicker } from '@/forms/fields/ControlledImagesPicker';
import { ControlledPasswordField } from '@/forms/fields/ControlledPasswordField';
import { ControlledPhoneField } from '@/forms/fields/ControlledPhoneField';
import { ControlledRadioButtons } from '@/forms/fields/ControlledRadioButtons';
import { ControlledSelect } from '@/forms/fields/ControlledSelect';
import { ControlledSlider } from '@/forms/fields/ControlledSlider';
import { ControlledSwitch } from '@/forms/fields/ControlledSwitch';
import { ControlledTextField } from '@/forms/fields/ControlledTextField';
import { MASKS } from '@/forms/masks';
import type { FieldsValues } from './fieldsSchema';

const SLOTS = { morning: { label: 'Matin' }, afternoon: { label: 'Après-midi' } };
const GENDERS = { M: { label: 'Monsieur' }, F: { label: 'Madame' } };
const DELAYS = {
  5: { label: '5 minutes' },
  15: { label: '15 minutes' },
  30: { label: '30 minutes', disabled: true },
};

/** A group of radio buttons cannot be disabled as a whole: disable each button. */
const disableAll = (items: RadioItems): RadioItems =>
  Object.fromEntries(Object.entries(items).map(([key, item]) => [key, { ...item, disabled: true }]));

const withMask = (mask: keyof typeof MASKS) => ({ textInputProps: { useMask: true, mask: MASKS[mask] } });

/** One of each field that forms can contain. */
export function Fields({ disabled }: { disabled: boolean }) {
  const props = { disabled, required: true, marginBottom: 'm' } as const;
  return (
    <>
      <FieldsSectionTitle>Texts</FieldsSectionTitle>
      <ControlledFirstNameField<FieldsValues> controllerName="firstName" {...props} />
      <ControlledLastNameField<FieldsValues> controllerName="lastName" {...props} />
      <ControlledEmailField<FieldsValues> controllerName="email" displayIcon {...props} />
      <ControlledPasswordField<FieldsValues> controllerName="password" isNewPassword {...props} />
      <ControlledBirthDateField<FieldsValues> controllerName="birthDate" displayIcon {...props} />
      <ControlledPhoneField<FieldsValues> controllerName="phone" {...props} />
      <ControlledAddressField<FieldsValues> controllerName="address" {...props} />
      <ControlledAddressComplementField<FieldsValues> controllerName="addressComplement" {...props} />
      <ControlledPostalCodeField<FieldsValues> controllerName="postalCode" {...props} />
      <ControlledCityField<FieldsValues> controllerName="city" {...props} />
      <ControlledComplementaryInfosField<FieldsValues> controllerName="complementaryInfos" {...props} />
      <ControlledTextField<FieldsValues> controllerName="quantity" label="Quantité" isNumber {...props} />
      <ControlledTextField<FieldsValues>
        controllerName="cardNumber"
        label="Numéro de carte"
        textFieldProps={withMask('cardNumber')}
        {...props}
      />
      <ControlledIbanField<FieldsValues> controllerName="iban" {...props} />

      <FieldsSectionTitle>Choices</FieldsSectionTitle>
      <ControlledCountryField<FieldsValues> controllerName="country" {...props} />
      <ControlledNationalityField<FieldsValues> controllerName="nationality" {...props} />
      <ControlledSelect<FieldsValues>
        controllerName="slot"
        label="Créneau"
        title="Créneau"
        placeholder="Matin, après-midi..."
        items={SLOTS}
        {...props}
      />
      <ControlledDate<FieldsValues> controllerName="date" label="Date d'enlèvement" {...props} />
      <ControlledRadioButtons<FieldsValues>
        controllerName="gender"
        label="Civilité"
        items={disabled ? disableAll(GENDERS) : GENDERS}
        nbPerRow={2}
        {...props}
      />
      <ControlledRadioButtons<FieldsValues>
        controllerName="delay"
        label="Retard"
        items={disabled ? disableAll(DELAYS) : DELAYS}
        variant="row"
        isNumber
        {...props}
      />
      <ControlledFormat<FieldsValues> controllerName="format" label="Taille" {...props} />
      <ControlledCheckboxAndContent<FieldsValues> controllerName="accepts" {...props}>
        J’accepte les conditions
      </ControlledCheckboxAndContent>
      <ControlledSwitch<FieldsValues>
        controllerName="helps"
        label={{ on: 'Avec de l’aide', off: 'Sans aide' }}
        marginBottom="m"
      />
      <ControlledSlider<FieldsValues>
        controllerName="radius"
        label="Rayon"
        sliderProps={{ minimumValue: 1, maximumValue: 300, step: 1, showMinMaxValues: true, disabled }}
        {...props}
      />
      <ControlledImagesPicker<FieldsValues> controllerName="pictures" maxSize={7_000_000} minSize={32_000} />
    </>
  );
}
