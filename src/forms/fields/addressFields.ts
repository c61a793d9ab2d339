import { createNamedTextField } from './createNamedTextField';

export const ControlledAddressField = createNamedTextField('address', {
  textInputProps: { autoComplete: 'address-line1' },
});

export const ControlledAddressComplementField = createNamedTextField('addressComplement', {
  textInputProps: { autoComplete: 'address-line2' },
});

/** Digits kept as a text: those of nine départements begin with a 0. */
export const ControlledPostalCodeField = createNamedTextField('postalCode', {
  isNumberButValueIsString: true,
});

export const ControlledCityField = createNamedTextField('city');
