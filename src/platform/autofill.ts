import type { TextInputProps } from 'react-native';

export type AddressAutofill = Record<'street' | 'complement' | 'city', TextInputProps['autoComplete']>;

/**
 * The `autoComplete` of the fields of an address. For the values that browsers know, Android would fill the region into
 * the field of the street, and the town into that of the complement.
 */
export const ADDRESS_AUTOFILL: AddressAutofill = {
  street: 'street-address',
  complement: 'postal-address-extended',
  city: 'postal-address-locality',
};
