import type { BoxProps } from '@/components/primitives/Box';
import { ControlledRadioButtons } from '@/forms/fields/ControlledRadioButtons';
import { useTranslation } from '@/i18n/useTranslation';
import { LOCATION_TYPES } from '@/queries/ridesSearch/criteria/locations';

export function LocationTypeField(props: Omit<BoxProps, 'children'>) {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'queriesModal.form.fields.locationType' });
  const items = Object.fromEntries(LOCATION_TYPES.map((type) => [type, { label: t(type) }]));
  return <ControlledRadioButtons controllerName="locationType" items={items} nbPerRow={2} {...props} />;
}
