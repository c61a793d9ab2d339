import { Box } from '@/components/primitives/Box';
import { ControlledSwitch } from '@/forms/fields/ControlledSwitch';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteEnd } from './RouteEnds';
import { FloorField } from './FloorField';

/** How one gets from the door to the truck. */
export function AccessFields({ end }: { end: RouteEnd }) {
  const { t } = useTranslation('rides', { keyPrefix: 'publish.steps.route.fields.commons' });
  return (
    <Box gap="m">
      <FloorField controllerName={`${end}Floor`} />
      <ControlledSwitch controllerName={`${end}HasLift`} label={t('hasLift')} />
      <ControlledSwitch controllerName={`${end}NeedFurnitureLift`} label={t('needFurnitureLift')} />
    </Box>
  );
}
