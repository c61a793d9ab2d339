import type { TextInputProps } from 'react-native';

export type AddressAutofill = Record<'street' | 'complement' | 'city', TextInputProps['autoComplete']>;

/**
 * The `autoComplete` of the fields of an address. With the values that browsers know, Android would fill in the region
 * as the street, and the town as the complement.
 */
export const ADDRESS_AUTOFILL: AddressAutofill = {
  street: 'street-address',
  complement: 'postal-address-extended',
  city: 'postal-address-locality',
};
