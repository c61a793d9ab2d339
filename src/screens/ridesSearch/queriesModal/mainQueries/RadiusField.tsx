import { ACCESSIBILITY_NAMES } from '@/components/accessibilityNames';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { ControlledSlider } from '@/forms/fields/ControlledSlider';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import type { LocationType, MainQueriesFormValues } from '@/queries/ridesSearch/criteria/locations';
import { useState } from 'react';
import { useWatch } from 'react-hook-form';

type LayoutProps = Omit<BoxProps, 'children'>;

/** Maximum values are in kilometres. */
const RADIUS_SETTINGS = {
  onRoute: { controllerName: 'onRouteRadius', maximumValue: 100, i18nKey: 'detour' },
  aroundLocation: { controllerName: 'aroundLocationRadius', maximumValue: 300, i18nKey: 'ray' },
} as const satisfies Record<LocationType, object>;

/** A slider for the distance from the trip or the place. Each location type has its own radius. */
export function RadiusField(props: LayoutProps) {
  const locationType = useWatch<MainQueriesFormValues, 'locationType'>({ name: 'locationType' });
  return <RadiusSlider key={locationType} locationType={locationType} {...props} />;
}

function RadiusSlider({ locationType, ...props }: LayoutProps & { locationType: LocationType }) {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'queriesModal.form.fields.radius' });
  const { controllerName, maximumValue, i18nKey } = RADIUS_SETTINGS[locationType];
  const formValue = useWatch<MainQueriesFormValues, typeof controllerName>({ name: controllerName });
  const [value, setValue] = useState(formValue);

  return (
    <Box {...props}>
      <Text color="highlighted">
        <RichText
          t={t}
          i18nKey={i18nKey}
          components={{ Highlighted: <Text fontFamily="bold" color="primary" /> }}
          values={{ value }}
        />
      </Text>
      <ControlledSlider<MainQueriesFormValues>
        controllerName={controllerName}
        sliderProps={{
          minimumValue: 1,
          maximumValue,
          step: 1,
          'aria-label': ACCESSIBILITY_NAMES.searchRadius,
        }}
        onLocalValueChange={setValue}
      />
    </Box>
  );
}
