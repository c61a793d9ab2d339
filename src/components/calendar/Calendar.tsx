import { readDay, toDay } from '@/core/days';
import { getDateFnsLocale } from '@/i18n/dateLocale';
import { formatDate } from '@/i18n/dates';
import { addMonths } from 'date-fns/addMonths';
import { startOfMonth } from 'date-fns/startOfMonth';
import { memo, useState } from 'react';
import { PressableHighlight } from '../buttons/PressableHighlight';
import { Box, type BoxProps } from '../primitives/Box';
import { Text } from '../primitives/Text';
import type { TextColor } from '../primitives/textStyles';
import { upperFirst } from '../upperFirst';
import { type CalendarDay, getMonthRows } from './calendarDay';
import { MonthHeader } from './MonthHeader';

const CELL_WIDTH = `${99 / 7}%` as const;

interface CalendarProps extends Omit<BoxProps, 'children'> {
  /** Days as "yyyy-MM-dd", the earliest first. */
  selectedDays: string[];
  onDaySelect?: (day: string) => void;
}

/** Shows one month at a time, starting with the current one. */
export function Calendar({ selectedDays, onDaySelect, ...props }: CalendarProps) {
  const [today] = useState(() => new Date());
  const [month, setMonth] = useState(() => startOfMonth(today));
  const rows = getMonthRows(month, toDay(today));

  return (
    <Box {...props}>
      <MonthHeader
        month={month}
        canGoBack={month > today}
        onPreviousMonth={() => setMonth(addMonths(month, -1))}
        onNextMonth={() => setMonth(addMonths(month, 1))}
      />
      <WeekdaysRow />
      {rows.map((cells, row) => (
        <Box key={row} flexDirection="row" marginBottom={row < rows.length - 1 ? 'sToM' : undefined}>
          {cells.map((day, column) => (
            <Box key={column} width={CELL_WIDTH}>
              {day && <CalendarDayButton day={day} selectedDays={selectedDays} onDaySelect={onDaySelect} />}
            </Box>
          ))}
        </Box>
      ))}
    </Box>
  );
}

interface CalendarDayButtonProps {
  day: CalendarDay;
  selectedDays: string[];
  onDaySelect?: (day: string) => void;
}

function CalendarDayButton({ day, selectedDays, onDaySelect }: CalendarDayButtonProps) {
  const { formattedDate, formattedDay, isDisabled } = day;
  const isSelected = selectedDays.includes(formattedDate);
  const isFirst = selectedDays[0] === formattedDate;
  const isLast = selectedDays.at(-1) === formattedDate;

  return (
    <PressableHighlight
      aria-label={formatDate(readDay(formattedDate), 'EEEE d MMMM yyyy')}
      // Set both states: screen readers announce a chosen day as "pressed" in browsers and as "selected" on phones.
      aria-pressed={isSelected}
      accessibilityState={{ selected: isSelected }}
      disabled={isDisabled}
      hitSlop={{ top: 6, bottom: 6 }}
      paddingVertical="xs"
      backgroundColor={isSelected ? 'secondary' : undefined}
      borderTopLeftRadius={isFirst ? 'l' : undefined}
      borderBottomLeftRadius={isFirst ? 'l' : undefined}
      borderTopRightRadius={isLast ? 'l' : undefined}
      borderBottomRightRadius={isLast ? 'l' : undefined}
      onPress={() => onDaySelect?.(formattedDate)}
    >
      <CalendarItem formattedDay={formattedDay} isSelected={isSelected} isDisabled={isDisabled} />
    </PressableHighlight>
  );
}

interface CalendarItemProps {
  formattedDay: string;
  isSelected: boolean;
  isDisabled: boolean;
}

function DayLabel({ formattedDay, isSelected, isDisabled }: CalendarItemProps) {
  return (
    <Text textAlign="center" color={getColor({ isSelected, isDisabled })}>
      {formattedDay}
    </Text>
  );
}

function getColor({ isSelected, isDisabled }: Omit<CalendarItemProps, 'formattedDay'>): TextColor {
  if (isDisabled) return 'discreet';
  return isSelected ? 'primary' : 'highlighted';
}

/** Memoised: a tap changes only a few of the days. */
const CalendarItem = memo(DayLabel);

/** The weekdays from Monday on, by their numbers in date-fns, where Sunday is 0. */
const WEEKDAYS = [1, 2, 3, 4, 5, 6, 0] as const;

/** The labels of the weekdays: "Lun.", "Mar." and so on. */
const LABELS = WEEKDAYS.map(
  (day) => `${upperFirst(getDateFnsLocale()?.localize.day(day) ?? '').slice(0, 3)}.`,
);

function WeekdaysRow() {
  return (
    <Box flexDirection="row" width="99%" marginBottom="m">
      {LABELS.map((label) => (
        <Text key={label} flex={1} textAlign="center" numberOfLines={1}>
          {label}
        </Text>
      ))}
    </Box>
  );
}
