import type { BoxProps } from '@/components/primitives/Box';
import { useTranslation } from '@/i18n/useTranslation';
import type { LocationType } from '@/queries/ridesSearch/criteria/locations';
import { LocationField } from './LocationField';

interface FromLocationFieldProps extends Omit<BoxProps, 'children'> {
  locationType: LocationType;
}

export function FromLocationField({ locationType, ...props }: FromLocationFieldProps) {
  const { t } = useTranslation('ridesSearch', {
    keyPrefix: 'queriesModal.form.fields.locations.fromLocation',
  });
  return (
    <LocationField
      controllerName="fromLocation"
      label={t(`label.${locationType}`)}
      placeholder={t('placeholder')}
      {...props}
    />
  );
}
