import { Box } from '@/components/primitives/Box';
import { ControlledSwitch } from '@/forms/fields/ControlledSwitch';
import { useTranslation } from '@/i18n/useTranslation';
import type { FloorsAndLifts } from '../stepsValues';
import { FloorField } from './FloorField';
import type { RouteEnd } from './RouteEnds';

/** Floor, lift and furniture lift at one end of the route. */
export function FloorAndLiftFields({ end }: { end: RouteEnd }) {
  const { t } = useTranslation('rides', { keyPrefix: 'publish.steps.route.fields.commons' });
  return (
    <Box gap="m">
      <FloorField<FloorsAndLifts> controllerName={`${end}Floor`} />
      <ControlledSwitch<FloorsAndLifts> controllerName={`${end}HasLift`} label={t('hasLift')} />
      <ControlledSwitch<FloorsAndLifts>
        controllerName={`${end}NeedFurnitureLift`}
        label={t('needFurnitureLift')}
      />
    </Box>
  );
}
