import { applyFigmaScale } from '@/components/theme/applyFigmaScale';
import { getLineHeight } from '@/components/theme/fonts';
import type { TextInputProps } from '@/components/fields/TextInput';
import { useTranslation } from '@/i18n/useTranslation';
import { ADDRESS_AUTOFILL } from '@/platform/autofill';
import type { FieldValues } from 'react-hook-form';
import { MASKS } from '../masks';
import { ControlledTextField, type ControlledTextFieldProps } from './ControlledTextField';
import type { TextFieldValueKind } from './textFieldValue';

type NamedText =
  | 'firstName'
  | 'lastName'
  | 'fullName'
  | 'iban'
  | 'address'
  | 'addressComplement'
  | 'postalCode'
  | 'city'
  | 'complementaryInfos';

interface NamedTextFieldProps<Values extends FieldValues> extends ControlledTextFieldProps<Values> {
  placeholder?: string;
}

/** Creates a text field with a label, a placeholder and keyboard hints. The properties of the field override them. */
function createNamedTextField(
  name: NamedText,
  { textInputProps, ...kind }: TextFieldValueKind & { textInputProps?: TextInputProps } = {},
) {
  function NamedTextField<Values extends FieldValues = never>({
    label,
    placeholder,
    ...props
  }: NamedTextFieldProps<Values>) {
    const { t } = useTranslation('commons', { keyPrefix: `controlledNamedFields.${name}` });
    return (
      <ControlledTextField<Values>
        label={label || t('label')}
        textFieldProps={{
          textInputProps: { ...textInputProps, placeholder: placeholder || t('placeholder') },
        }}
        {...kind}
        {...props}
      />
    );
  }
  return NamedTextField;
}

/** The keyboard does not correct names: it would replace rare ones by common words. */
const NAME: TextInputProps = { autoCapitalize: 'none', autoCorrect: false };

export const ControlledFirstNameField = createNamedTextField('firstName', {
  textInputProps: { ...NAME, autoComplete: 'given-name', textContentType: 'givenName' },
});

export const ControlledLastNameField = createNamedTextField('lastName', {
  textInputProps: { ...NAME, autoComplete: 'family-name', textContentType: 'familyName' },
});

export const ControlledFullNameField = createNamedTextField('fullName', {
  textInputProps: { autoCorrect: false, autoComplete: 'name', textContentType: 'name' },
});

/** A field for an IBAN. Its value contains the blanks between the groups of four. */
export const ControlledIbanField = createNamedTextField('iban', {
  textInputProps: {
    useMask: true,
    mask: MASKS.iban,
    autoCapitalize: 'characters',
    autoCorrect: false,
    autoComplete: 'off',
    // Samsung's keyboard ignores `autoCorrect={false}`, and would repeat a word whenever the mask adds a space.
    keyboardType: 'visible-password',
  },
});

export const ControlledAddressField = createNamedTextField('address', {
  textInputProps: {
    autoCorrect: false,
    autoComplete: ADDRESS_AUTOFILL.street,
    textContentType: 'streetAddressLine1',
  },
});

export const ControlledAddressComplementField = createNamedTextField('addressComplement', {
  textInputProps: { autoComplete: ADDRESS_AUTOFILL.complement, textContentType: 'streetAddressLine2' },
});

/** A field for a postal code, whose value is a text: as a number, "01000" would lose its 0. */
export const ControlledPostalCodeField = createNamedTextField('postalCode', {
  isNumberButValueIsString: true,
  textInputProps: { autoComplete: 'postal-code' },
});

export const ControlledCityField = createNamedTextField('city', {
  textInputProps: { autoCorrect: false, autoComplete: ADDRESS_AUTOFILL.city, textContentType: 'addressCity' },
});

const COMPLEMENTARY_INFOS_LINE_HEIGHT = 12;
const COMPLEMENTARY_INFOS_TEXTAREA_LINE_COUNT = 15;
const FIRST_LINE_COUNT = 5;

const getHeight = (lineCount: number) =>
  getLineHeight(applyFigmaScale(COMPLEMENTARY_INFOS_LINE_HEIGHT)) * lineCount;

/** Grows with its text, from 5 to 15 lines. */
export const ControlledComplementaryInfosField = createNamedTextField('complementaryInfos', {
  textInputProps: {
    multiline: true,
    minHeight: getHeight(FIRST_LINE_COUNT),
    maxHeight: getHeight(COMPLEMENTARY_INFOS_TEXTAREA_LINE_COUNT),
  },
});
