import { useTranslation } from '@/i18n/useTranslation';
import { ControlledCountryField, type ControlledCountryFieldProps } from './ControlledCountryField';

export function ControlledNationalityField({ label, placeholder, ...props }: ControlledCountryFieldProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'controlledNamedFields.nationality' });
  return (
    <ControlledCountryField
      label={label || t('label')}
      placeholder={placeholder || t('placeholder')}
      {...props}
    />
  );
}
