import type { BoxProps } from '@/components/primitives/Box';
import { useTranslation } from '@/i18n/useTranslation';
import { LocationField } from './LocationField';

export function ToLocationField(props: Omit<BoxProps, 'children'>) {
  const { t } = useTranslation('ridesSearch', {
    keyPrefix: 'queriesModal.form.fields.locations.toLocation',
  });
  return (
    <LocationField controllerName="toLocation" label={t('label')} placeholder={t('placeholder')} {...props} />
  );
}
