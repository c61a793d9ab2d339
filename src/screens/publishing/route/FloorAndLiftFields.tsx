import { Box } from '@/components/primitives/Box';
import { ControlledSwitch } from '@/forms/fields/ControlledSwitch';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteAccess } from '../stepsValues';
import { FloorField } from './FloorField';
import type { RouteEnd } from './RouteEnds';

/** How one gets from the door to the truck. */
export function AccessFields({ end }: { end: RouteEnd }) {
  const { t } = useTranslation('rides', { keyPrefix: 'publish.steps.route.fields.commons' });
  return (
    <Box gap="m">
      <FloorField<RouteAccess> controllerName={`${end}Floor`} />
      <ControlledSwitch<RouteAccess> controllerName={`${end}HasLift`} label={t('hasLift')} />
      <ControlledSwitch<RouteAccess>
        controllerName={`${end}NeedFurnitureLift`}
        label={t('needFurnitureLift')}
      />
    </Box>
  );
}
