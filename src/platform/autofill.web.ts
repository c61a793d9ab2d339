import type { AddressAutofill } from './autofill';

export const ADDRESS_AUTOFILL: AddressAutofill = {
  street: 'address-line1',
  complement: 'address-line2',
  city: undefined,
};
