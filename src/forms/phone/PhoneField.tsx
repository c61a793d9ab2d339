import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { TextField, type TextFieldProps } from '@/components/fields/TextField';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { Text } from '@/components/primitives/Text';
import type { BottomModalHandle } from '@/components/sheets/types';
import DropDownIcon from '@assets/icons/drop-down.svg';
import { useRef } from 'react';
import { formatWithMask } from 'react-native-mask-input';
import { COUNTRIES_CODES, COUNTRIES_DATA, findCountry } from '../countriesData';
import type { SelectItems } from '../select/selectItems';
import { SelectModal, type SelectModalProps } from '../select/SelectModal';
import { DEFAULT_PHONE_FIELD_VALUE, type PhoneFieldValue } from './phoneFieldValue';
import { getPhoneNumberMask } from './phoneNumbers';
import { createValue, readTypedPhoneNumber } from './readTypedPhoneNumber';

const ARROW_WIDTH = 9;
const ARROW_HEIGHT = 5;

export interface PhoneFieldProps {
  value?: PhoneFieldValue;
  onChange: (value: PhoneFieldValue) => void;
  textFieldProps?: TextFieldProps;
}

/** A phone number. The flag in front of the number opens the list of countries. */
export function PhoneField({ value = DEFAULT_PHONE_FIELD_VALUE, onChange, textFieldProps }: PhoneFieldProps) {
  const countriesModal = useRef<BottomModalHandle>(null);
  const { countryCode, localNumber } = value;
  const country = findCountry(countryCode);
  const { masked } = formatWithMask({ text: localNumber, mask: getPhoneNumberMask(countryCode) });

  return (
    <>
      <TextField
        {...textFieldProps}
        beforeInput={
          <PressableHighlight
            aria-label={country && `${country.name} (+${country.dialCode})`}
            flexDirection="row"
            alignItems="center"
            hitSlop={15}
            disabled={textFieldProps?.disabled}
            onPress={() => countriesModal.current?.present()}
          >
            <Text>{country?.emoji ?? countryCode.toUpperCase()}</Text>
            <SvgIcon icon={DropDownIcon} width={ARROW_WIDTH} height={ARROW_HEIGHT} marginLeft="xs" />
          </PressableHighlight>
        }
        textInputProps={{
          ...textFieldProps?.textInputProps,
          value: masked,
          onChangeText: (text) =>
            onChange(readTypedPhoneNumber({ text, previousText: masked, previousValue: value })),
          keyboardType: 'phone-pad',
          autoComplete: 'tel',
          textContentType: 'telephoneNumber',
        }}
      />
      <CountriesSelectModal
        ref={countriesModal}
        aria-label={textFieldProps?.textInputProps?.['aria-label']}
        selectedItem={countryCode}
        onChange={(newCode) => onChange(createValue(localNumber, newCode))}
      />
    </>
  );
}

const ITEMS: SelectItems = Object.fromEntries(
  COUNTRIES_CODES.map((code) => {
    const { emoji, name, dialCode } = COUNTRIES_DATA[code];
    return [code, { label: `${emoji} ${name} (+${dialCode})` }];
  }),
);

function CountriesSelectModal(props: Omit<SelectModalProps, 'items' | 'title'>) {
  return <SelectModal items={ITEMS} {...props} />;
}
