import { COUNTRIES_CODES, COUNTRIES_DATA } from '../countries/countriesData';
import type { SelectItems } from '../select/selectItems';
import { SelectModal, type SelectModalProps } from '../select/SelectModal';

const ITEMS: SelectItems = Object.fromEntries(
  COUNTRIES_CODES.map((code) => {
    const { emoji, name, dialCode } = COUNTRIES_DATA[code];
    return [code, { label: `${emoji} ${name} (+${dialCode})` }];
  }),
);

export function CountriesSelectModal(props: Omit<SelectModalProps, 'items' | 'title'>) {
  return <SelectModal items={ITEMS} {...props} />;
}
