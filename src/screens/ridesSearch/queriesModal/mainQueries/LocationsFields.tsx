import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import { Button } from '@/components/buttons/Button';
import { AnimatedBox } from '@/components/primitives/AnimatedBox';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { DeleteInputValuePressable } from '@/components/searchModal/SearchModalHeader';
import { ControlledRadioButtons } from '@/forms/fields/ControlledRadioButtons';
import { useTranslation } from '@/i18n/useTranslation';
import {
  LOCATION_TYPES,
  MAX_WAYPOINTS,
  type LocationType,
  type MainQueriesFormValues,
} from '@/queries/ridesSearch/criteria/locations';
import { ControlledGeocoding } from '@/screens/places/ControlledGeocoding';
import AddIcon from '@assets/icons/plus.svg';
import { memo } from 'react';
import { useController, useFieldArray, useWatch } from 'react-hook-form';
import { FadeIn } from 'react-native-reanimated';
import { SwitchLocationsButton } from './SwitchLocationsButton';
import { WaypointsFields } from './WaypointsFields';

type LayoutProps = Omit<BoxProps, 'children'>;

export function LocationTypeField(props: LayoutProps) {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'queriesModal.form.fields.locationType' });
  const items = Object.fromEntries(LOCATION_TYPES.map((type) => [type, { label: t(type) }]));
  return (
    <ControlledRadioButtons<MainQueriesFormValues>
      controllerName="locationType"
      items={items}
      nbPerRow={2}
      {...props}
    />
  );
}

/** The fields for the place to search around, or for all places of a trip. */
export function LocationsFields(props: LayoutProps) {
  const locationType = useWatch<MainQueriesFormValues, 'locationType'>({ name: 'locationType' });
  return <MemoizedLocationsFields locationType={locationType} {...props} />;
}

function PlainLocationsFields({ locationType, ...props }: LayoutProps & { locationType: LocationType }) {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'queriesModal.form.fields.locations' });
  // Set another `keyName`, because the default one, "id", would hide the places' ids.
  const { fields, append, remove } = useFieldArray<MainQueriesFormValues, 'waypoints', 'key'>({
    name: 'waypoints',
    keyName: 'key',
  });
  const isOnRoute = locationType === 'onRoute';

  return (
    <Box {...props}>
      <Box flexDirection="row" alignItems="center">
        <Box flex={1}>
          <LocationField
            controllerName="fromLocation"
            label={t(`fromLocation.label.${locationType}`)}
            placeholder={t('fromLocation.placeholder')}
          />
          {isOnRoute && (
            <AnimatedBox entering={FadeIn}>
              <WaypointsFields waypoints={fields} removeWaypoint={remove} marginTop="s" />
              <LocationField
                controllerName="toLocation"
                label={t('toLocation.label')}
                placeholder={t('toLocation.placeholder')}
                marginTop={fields.length > 0 ? 's' : 'm'}
              />
            </AnimatedBox>
          )}
        </Box>
        {isOnRoute && fields.length === 0 && <SwitchLocationsButton marginLeft="m" />}
      </Box>
      {isOnRoute && fields.length < MAX_WAYPOINTS && (
        <Button startIcon={AddIcon} marginTop="s" onPress={() => append(EMPTY_WAYPOINT)}>
          {t('waypoints.addWaypoint')}
        </Button>
      )}
    </Box>
  );
}

/** An added waypoint without a place. The schema refuses it until the user has chosen one. */
const EMPTY_WAYPOINT = {} as GeocodedFeature;

/** Memoised because the form renders again at each change of any value. */
const MemoizedLocationsFields = memo(PlainLocationsFields);

interface LocationFieldProps extends LayoutProps {
  controllerName: 'fromLocation' | 'toLocation';
  label: string;
  placeholder: string;
}

/** A field for one end of the trip, with a button that clears it. */
function LocationField({ controllerName, placeholder, ...props }: LocationFieldProps) {
  const { field } = useController<MainQueriesFormValues, typeof controllerName>({ name: controllerName });
  return (
    <ControlledGeocoding<MainQueriesFormValues>
      controllerName={controllerName}
      showCurrentLocation
      showRecentLocations
      textFieldProps={{
        textInputProps: { placeholder, selection: FIRST_LETTER },
        afterInput: field.value ? (
          <DeleteInputValuePressable onPress={() => field.onChange(null)} />
        ) : undefined,
      }}
      {...props}
    />
  );
}

/** A selection at the first letter, which scrolls a long name to its beginning. */
const FIRST_LETTER = { start: 0, end: 0 };
