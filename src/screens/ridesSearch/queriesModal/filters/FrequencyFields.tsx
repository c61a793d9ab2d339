import { TextFieldIcon } from '@/components/fields/TextFieldIcon';
import { Box } from '@/components/primitives/Box';
import { ControlledDate } from '@/forms/fields/ControlledDate';
import { ControlledRadioButtons } from '@/forms/fields/ControlledRadioButtons';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteQueries } from '@/queries/ridesSearch/criteria/criteria';
import { EVERY_DAY, FREQUENCY_TYPES, type FrequencyQueries } from '@/queries/ridesSearch/criteria/frequency';
import type { LocationType } from '@/queries/ridesSearch/criteria/locations';
import CalendarIcon from '@assets/icons/calendar.svg';
import { useEffect, useRef, useState } from 'react';
import { useFormContext, useFormState, useWatch } from 'react-hook-form';
import { QueriesAccordion } from './QueriesAccordion';
import { WeekDaysField } from './WeekDaysField';

/** When the carrier travels: on days of the week, or on dates. */
export function FrequencyFields() {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'queriesModal.form.fields.frequency' });
  const frequencyType = useWatch<FrequencyQueries, 'frequencyType'>({ name: 'frequencyType' });
  const { errors } = useFormState<FrequencyQueries>();
  // The location type of a saved route. Undefined in the filters of a search, which have no places.
  const locationType = useWatch<RouteQueries, 'locationType'>({ name: 'locationType' });
  useFrequencyValue(locationType);
  const { getValues } = useFormContext<FrequencyQueries>();
  const [isDateMissing] = useState(() => getValues('startDate') === null);
  if (locationType === 'aroundLocation' && !isDateMissing) return null;

  const hasError =
    frequencyType === 'once' ? 'startDate' in errors : 'fromWeekDays' in errors || 'toWeekDays' in errors;
  const items = Object.fromEntries(
    FREQUENCY_TYPES.map((type) => [type, { label: t(`frequencyType.${type}`) }]),
  );

  return (
    <QueriesAccordion title={t('title')} hasError={hasError}>
      <ControlledRadioButtons<FrequencyQueries>
        controllerName="frequencyType"
        aria-label={t('title')}
        items={items}
        nbPerRow={2}
        marginBottom="m"
      />
      {frequencyType === 'once' ? (
        <DatesField />
      ) : (
        <>
          <WeekDaysField<FrequencyQueries> controllerName="fromWeekDays" label={t('weekDays.from')} />
          <WeekDaysField<FrequencyQueries>
            controllerName="toWeekDays"
            label={t('weekDays.to')}
            marginTop="m"
          />
        </>
      )}
    </QueriesAccordion>
  );
}

/**
 * Resets the frequency when the location type changes. The form of a search around a place hides the frequency, which
 * becomes every day.
 */
function useFrequencyValue(locationType: LocationType | undefined): void {
  const { setValue } = useFormContext<FrequencyQueries>();
  const lastLocationType = useRef(locationType);
  useEffect(() => {
    if (locationType === lastLocationType.current) return;
    lastLocationType.current = locationType;
    setValue('frequencyType', EVERY_DAY.frequencyType);
    if (locationType !== 'aroundLocation') return;
    // Validate, to remove an earlier error of the days.
    setValue('fromWeekDays', EVERY_DAY.fromWeekDays, { shouldValidate: true });
    setValue('toWeekDays', EVERY_DAY.toWeekDays);
  }, [locationType, setValue]);
}

/** The width of a field with an icon and its whole placeholder. On narrower screens, the second field wraps. */
const DATE_MIN_WIDTH = 154;

function DatesField() {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'queriesModal.form.fields.frequency.dates' });
  const { setValue } = useFormContext<FrequencyQueries>();
  const [startDate, endDate] = useWatch<FrequencyQueries, ['startDate', 'endDate']>({
    name: ['startDate', 'endDate'],
  });
  const [now] = useState(() => new Date());

  // Move the return date along if the departure is set to a later day.
  useEffect(() => {
    if (startDate && endDate && startDate > endDate) setValue('endDate', startDate);
  }, [startDate, endDate, setValue]);

  const textFieldProps = { beforeInput: <TextFieldIcon icon={CalendarIcon} /> };
  return (
    <Box flexDirection="row" flexWrap="wrap" gap="s">
      <Box flex={1} minWidth={DATE_MIN_WIDTH}>
        <ControlledDate<FrequencyQueries>
          controllerName="startDate"
          label={t('startDate.label')}
          dateTimePickerProps={{ minimumDate: now }}
          textFieldProps={textFieldProps}
        />
      </Box>
      <Box flex={1} minWidth={DATE_MIN_WIDTH}>
        <ControlledDate<FrequencyQueries>
          controllerName="endDate"
          label={t('endDate.label')}
          dateTimePickerProps={{ minimumDate: startDate ?? now }}
          textFieldProps={textFieldProps}
        />
      </Box>
    </Box>
  );
}
