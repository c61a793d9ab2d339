import { TextFieldIcon } from '@/components/fields/TextFieldIcon';
import { useTranslation } from '@/i18n/useTranslation';
import GlobeIcon from '@assets/icons/globe.svg';
import type { FieldValues } from 'react-hook-form';
import { COUNTRIES_CODES, COUNTRIES_DATA } from '../countriesData';
import type { SelectItems } from '../select/selectItems';
import { ControlledSelect, type ControlledSelectProps } from './ControlledSelect';

type ControlledCountryFieldProps<Values extends FieldValues> = Omit<ControlledSelectProps<Values>, 'items'>;

const ITEMS: SelectItems = Object.fromEntries(
  COUNTRIES_CODES.map((code) => {
    const { emoji, name } = COUNTRIES_DATA[code];
    return [name, { label: `${emoji} ${name}` }];
  }),
);

/** A field whose value is the name of a country. `countriesData.ts` converts the name to the server's code and back. */
export function ControlledCountryField<Values extends FieldValues = never>({
  label,
  placeholder,
  ...props
}: ControlledCountryFieldProps<Values>) {
  const { t } = useTranslation('commons', { keyPrefix: 'controlledNamedFields.country' });
  return (
    <ControlledSelect<Values>
      label={label || t('label')}
      placeholder={placeholder || t('placeholder')}
      items={ITEMS}
      beforeValue={<TextFieldIcon icon={GlobeIcon} />}
      {...props}
    />
  );
}

export function ControlledNationalityField<Values extends FieldValues = never>({
  label,
  placeholder,
  ...props
}: ControlledCountryFieldProps<Values>) {
  const { t } = useTranslation('commons', { keyPrefix: 'controlledNamedFields.nationality' });
  return (
    <ControlledCountryField<Values>
      label={label || t('label')}
      placeholder={placeholder || t('placeholder')}
      {...props}
    />
  );
}
