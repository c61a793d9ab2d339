import { IconButton } from '@/components/buttons/IconButton';
import { ACCESSIBILITY_NAMES } from '@/components/accessibilityNames';
import { AnimatedBox } from '@/components/primitives/AnimatedBox';
import type { BoxProps } from '@/components/primitives/Box';
import { useTranslation } from '@/i18n/useTranslation';
import type { MainQueriesFormValues } from '@/queries/ridesSearch/criteria/locations';
import { ControlledGeocoding } from '@/screens/places/ControlledGeocoding';
import RemoveIcon from '@assets/icons/trash.svg';
import { useFormState } from 'react-hook-form';
import { SlideInLeft } from 'react-native-reanimated';

interface WaypointsFieldsProps extends Omit<BoxProps, 'children'> {
  waypoints: { key: string }[];
  removeWaypoint: (index: number) => void;
}

export function WaypointsFields({ waypoints, removeWaypoint, ...props }: WaypointsFieldsProps) {
  const { t } = useTranslation('ridesSearch', {
    keyPrefix: 'queriesModal.form.fields.locations.waypoints',
  });
  // Hide errors until the form is submitted: adding a waypoint already validates the others.
  const { isSubmitted } = useFormState();
  return waypoints.map(({ key }, index) => (
    <AnimatedBox key={key} entering={SlideInLeft} {...props}>
      <ControlledGeocoding<MainQueriesFormValues>
        controllerName={`waypoints.${index}`}
        showError={isSubmitted}
        label={t('label', { index: index + 1 })}
        textFieldProps={{ textInputProps: { placeholder: t('placeholder') } }}
        showCurrentLocation
        showRecentLocations
        afterGeocodingField={
          <IconButton
            icon={RemoveIcon}
            color="secondary"
            aria-label={`${ACCESSIBILITY_NAMES.removeWaypoint} ${index + 1}`}
            marginLeft="m"
            onPress={() => removeWaypoint(index)}
          />
        }
      />
    </AnimatedBox>
  ));
}
