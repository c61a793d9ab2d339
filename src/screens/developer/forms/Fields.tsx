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

const SLOTS = { morning: { label: 'Matin' }, afternoon: { label: 'Après-midi' } };
const GENDERS = { M: { label: 'Monsieur' }, F: { label: 'Madame' } };
const DELAYS = {
  5: { label: '5 minutes' },
  15: { label: '15 minutes' },
  30: { label: '30 minutes', disabled: true },
};

/** A group of choices has no state of its own: each choice is disabled by itself. */
const disableAll = (items: RadioItems): RadioItems =>
  Object.fromEntries(Object.entries(items).map(([key, item]) => [key, { ...item, disabled: true }]));

const withMask = (mask: keyof typeof MASKS) => ({ textInputProps: { useMask: true, mask: MASKS[mask] } });

/** Every field that forms are made of. */
export function Fields({ disabled }: { disabled: boolean }) {
  const props = { disabled, required: true, marginBottom: 'm' } as const;
  return (
    <>
      <FieldsSectionTitle>Texts</FieldsSectionTitle>
      <ControlledFirstNameField controllerName="firstName" {...props} />
      <ControlledLastNameField controllerName="lastName" {...props} />
      <ControlledEmailField controllerName="email" displayIcon {...props} />
      <ControlledPasswordField controllerName="password" isNewPassword {...props} />
      <ControlledBirthDateField controllerName="birthDate" displayIcon {...props} />
      <ControlledPhoneField controllerName="phone" {...props} />
      <ControlledAddressField controllerName="address" {...props} />
      <ControlledAddressComplementField controllerName="addressComplement" {...props} />
      <ControlledPostalCodeField controllerName="postalCode" {...props} />
      <ControlledCityField controllerName="city" {...props} />
      <ControlledComplementaryInfosField controllerName="complementaryInfos" {...props} />
      <ControlledTextField controllerName="quantity" label="Quantité" isNumber {...props} />
      <ControlledTextField
        controllerName="cardNumber"
        label="Numéro de carte"
        textFieldProps={withMask('cardNumber')}
        {...props}
      />
      <ControlledIbanField controllerName="iban" {...props} />

      <FieldsSectionTitle>Choices</FieldsSectionTitle>
      <ControlledCountryField controllerName="country" {...props} />
      <ControlledNationalityField controllerName="nationality" {...props} />
      <ControlledSelect
        controllerName="slot"
        label="Créneau"
        title="Créneau"
        placeholder="Matin, après-midi..."
        items={SLOTS}
        {...props}
      />
      <ControlledDate controllerName="date" label="Date d'enlèvement" {...props} />
      <ControlledRadioButtons
        controllerName="gender"
        label="Civilité"
        items={disabled ? disableAll(GENDERS) : GENDERS}
        nbPerRow={2}
        {...props}
      />
      <ControlledRadioButtons
        controllerName="delay"
        label="Retard"
        items={disabled ? disableAll(DELAYS) : DELAYS}
        variant="row"
        isNumber
        {...props}
      />
      <ControlledFormat controllerName="format" label="Taille" {...props} />
      <ControlledCheckboxAndContent controllerName="accepts" {...props}>
        J’accepte les conditions
      </ControlledCheckboxAndContent>
      <ControlledSwitch
        controllerName="helps"
        label={{ on: 'Avec de l’aide', off: 'Sans aide' }}
        marginBottom="m"
      />
      <ControlledSlider
        controllerName="radius"
        label="Rayon"
        sliderProps={{ minimumValue: 1, maximumValue: 300, step: 1, showMinMaxValues: true, disabled }}
        {...props}
      />
      <ControlledImagesPicker controllerName="pictures" maxSize={7_000_000} minSize={32_000} />
    </>
  );
}
