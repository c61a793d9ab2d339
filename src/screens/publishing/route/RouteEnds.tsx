import { DatesRangeField } from '@/components/calendar/DatesRangeField';
import type { DatesRange } from '@/components/calendar/datesRange';
import { ShortDivider } from '@/components/page/Divider';
import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { AnimatedBox } from '@/components/primitives/AnimatedBox';
import { createControlledField } from '@/forms/fields/createControlledField';
import { FormField, type FormFieldProps } from '@/forms/fields/FormField';
import { useTranslation } from '@/i18n/useTranslation';
import type { ReactNode } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { FadeIn } from 'react-native-reanimated';
import { SmartGeocodingLocationField } from '../../places/SmartGeocodingLocationField';
import type { RouteEndsValues } from '../stepsValues';
import { useDidMatchAtSomePoint } from '@/core/useDidMatchAtSomePoint';

export type RouteEnd = 'from' | 'to';

interface RouteEndsProps {
  /** Renders the fields below the place of pick-up or of delivery. */
  renderEndFields: (end: RouteEnd) => ReactNode;
  requirePreciseAddress?: boolean;
  hasDates?: boolean;
}

/** Pick-up, delivery and days. Each group of fields appears once the place before it is chosen. */
export function RouteEnds({
  renderEndFields,
  requirePreciseAddress = false,
  hasDates = true,
}: RouteEndsProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'publish.steps.route.fields' });
  const { control } = useFormContext<RouteEndsValues>();
  const [from, to] = useWatch({ control, name: ['fromGeocodedLocation', 'toGeocodedLocation'] });
  const hasFrom = useDidMatchAtSomePoint({ x: Boolean(from), match: true });
  const hasBoth = useDidMatchAtSomePoint({ x: hasFrom && Boolean(to), match: true });

  const renderEnd = (end: RouteEnd) => (
    <>
      <FieldsSectionTitle>{t(`${end}.label`)}</FieldsSectionTitle>
      <SmartGeocodingLocationField<RouteEndsValues>
        geocodedLocationControllerName={`${end}GeocodedLocation`}
        formattedLocationControllerName={`${end}FormattedLocation`}
        requirePreciseAddress={requirePreciseAddress}
        showDeliveryPoints
        marginBottom="m"
      />
      {renderEndFields(end)}
    </>
  );

  return (
    <>
      {renderEnd('from')}
      {hasFrom && (
        <AnimatedBox entering={FadeIn}>
          <ShortDivider marginVertical="l" />
          {renderEnd('to')}
        </AnimatedBox>
      )}
      {hasBoth && hasDates && (
        <AnimatedBox entering={FadeIn}>
          <ShortDivider marginVertical="l" />
          <FieldsSectionTitle>{t('pickDatesRange.title')}</FieldsSectionTitle>
          <PickupDatesRangeField<RouteEndsValues>
            controllerName="pickupDatesRange"
            label={t('pickDatesRange.label')}
          />
        </AnimatedBox>
      )}
    </>
  );
}

interface PickupDatesRangeProps extends Omit<FormFieldProps, 'children'> {
  value: DatesRange | undefined;
  onChange: (range: DatesRange) => void;
}

const PickupDatesRangeField = createControlledField<PickupDatesRangeProps>(function PickupDatesRange({
  value,
  onChange,
  ...props
}) {
  return (
    <FormField {...props}>
      <DatesRangeField
        label={props.label}
        range={value ?? null}
        onChange={onChange}
        color={props.error ? 'error' : undefined}
      />
    </FormField>
  );
});
