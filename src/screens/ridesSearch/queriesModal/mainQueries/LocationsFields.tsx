import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import { Button } from '@/components/buttons/Button';
import { AnimatedBox } from '@/components/primitives/AnimatedBox';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { useTranslation } from '@/i18n/useTranslation';
import {
  MAX_WAYPOINTS,
  type LocationType,
  type MainQueriesFormValues,
} from '@/queries/ridesSearch/criteria/locations';
import AddIcon from '@assets/icons/plus.svg';
import { memo } from 'react';
import { useFieldArray, useWatch } from 'react-hook-form';
import { FadeIn } from 'react-native-reanimated';
import { FromLocationField } from './FromLocationField';
import { SwitchLocationsButton } from './SwitchLocationsButton';
import { ToLocationField } from './ToLocationField';
import { WaypointsFields } from './WaypointsFields';

type LayoutProps = Omit<BoxProps, 'children'>;

/** One place to search around, or all those of a trip. */
export function LocationsFields(props: LayoutProps) {
  const locationType = useWatch<MainQueriesFormValues, 'locationType'>({ name: 'locationType' });
  return <MemoizedLocationsFields locationType={locationType} {...props} />;
}

function PlainLocationsFields({ locationType, ...props }: LayoutProps & { locationType: LocationType }) {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'queriesModal.form.fields.locations.waypoints' });
  // Places have an "id" of their own.
  const { fields, append, remove } = useFieldArray<MainQueriesFormValues, 'waypoints', 'key'>({
    name: 'waypoints',
    keyName: 'key',
  });
  const isOnRoute = locationType === 'onRoute';

  return (
    <Box {...props}>
      <Box flexDirection="row" alignItems="center">
        <Box flex={1}>
          <FromLocationField locationType={locationType} />
          {isOnRoute && (
            <AnimatedBox entering={FadeIn}>
              <WaypointsFields waypoints={fields} removeWaypoint={remove} marginTop="s" />
              <ToLocationField marginTop={fields.length > 0 ? 's' : 'm'} />
            </AnimatedBox>
          )}
        </Box>
        {isOnRoute && fields.length === 0 && <SwitchLocationsButton marginLeft="m" />}
      </Box>
      {isOnRoute && fields.length < MAX_WAYPOINTS && (
        <Button startIcon={AddIcon} marginTop="s" onPress={() => append(EMPTY_WAYPOINT)}>
          {t('addWaypoint')}
        </Button>
      )}
    </Box>
  );
}

/** A waypoint that has been added but not chosen yet. */
const EMPTY_WAYPOINT = {} as GeocodedFeature;

/** The form redraws with each of its values; the places need not follow. */
const MemoizedLocationsFields = memo(PlainLocationsFields);
