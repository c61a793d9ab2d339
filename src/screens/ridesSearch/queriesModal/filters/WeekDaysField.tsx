import { Button } from '@/components/buttons/Button';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { CheckboxMark } from '@/forms/choices/Checkbox';
import { createControlledField } from '@/forms/fields/createControlledField';
import { FormField, type FormFieldProps } from '@/forms/fields/FormField';
import { useTranslation } from '@/i18n/useTranslation';
import { defaultWeekDays } from '@/queries/ridesSearch/criteria/frequency';
import { weekDays } from './weekDays';

interface WeekDaysTwinProps extends Omit<FormFieldProps, 'children'> {
  /** 0 is Monday. */
  value: number[] | null | undefined;
  onChange: (days: number[]) => void;
}

/** The field without its binding to a form. */
function MemoizedWeekDaysField({ value, onChange, ...props }: WeekDaysTwinProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'weekDaysField' });
  const days = value ?? [];
  const isFull = days.length === weekDays.length;
  const toggle = (day: number) =>
    onChange(days.includes(day) ? days.filter((other) => other !== day) : [...days, day].sort());

  return (
    <FormField {...props}>
      <Box role="group" aria-label={props.label} flexDirection="row" justifyContent="space-between">
        {weekDays.map(({ full, shorten }, day) => (
          <PressableHighlight
            key={day}
            role="checkbox"
            aria-label={full}
            aria-checked={days.includes(day)}
            alignItems="center"
            flex={1}
            paddingVertical="xs"
            onPress={() => toggle(day)}
          >
            <Text numberOfLines={1} variant="bodySmall" marginBottom="xs">
              {shorten}
            </Text>
            <CheckboxMark color={props.error ? 'error' : 'primary'} value={days.includes(day)} />
          </PressableHighlight>
        ))}
      </Box>
      <Button marginTop="s" onPress={() => onChange(isFull ? [] : defaultWeekDays)}>
        {t(isFull ? 'unselectAll' : 'selectAll')}
      </Button>
    </FormField>
  );
}

/** A checkbox for each day of the week. */
export const WeekDaysField = createControlledField(MemoizedWeekDaysField);
