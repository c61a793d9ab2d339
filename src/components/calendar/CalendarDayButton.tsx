import { formatDate } from '@/i18n/dates';
import { PressableHighlight } from '../buttons/PressableHighlight';
import { toDate } from './calendarDay';
import { CalendarItem } from './CalendarItem';
import type { CalendarDay } from './getMonthRows';

interface CalendarDayButtonProps {
  day: CalendarDay;
  selectedDays: string[];
  onDaySelect?: (day: string) => void;
}

export function CalendarDayButton({ day, selectedDays, onDaySelect }: CalendarDayButtonProps) {
  const { formattedDate, formattedDay, isDisabled } = day;
  const isSelected = selectedDays.includes(formattedDate);
  const isFirst = selectedDays[0] === formattedDate;
  const isLast = selectedDays.at(-1) === formattedDate;

  return (
    <PressableHighlight
      aria-label={formatDate(toDate(formattedDate), 'EEEE d MMMM yyyy')}
      // Browsers know buttons that are pressed, phones such that are selected.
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
