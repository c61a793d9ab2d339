import { addMonths } from 'date-fns/addMonths';
import { startOfMonth } from 'date-fns/startOfMonth';
import { useState } from 'react';
import { Box, type BoxProps } from '../primitives/Box';
import { toCalendarDay } from './calendarDay';
import { CalendarDayButton } from './CalendarDayButton';
import { getMonthRows } from './getMonthRows';
import { MonthHeader } from './MonthHeader';
import { WeekdaysRow } from './WeekdaysRow';

const CELL_WIDTH = `${99 / 7}%` as const;

export interface CalendarProps extends Omit<BoxProps, 'children'> {
  /** Days as "yyyy-MM-dd", the earliest first. */
  selectedDays: string[];
  onDaySelect?: (day: string) => void;
}

/** One month at a time, from today's on. */
export function Calendar({ selectedDays, onDaySelect, ...props }: CalendarProps) {
  const [today] = useState(() => new Date());
  const [month, setMonth] = useState(() => startOfMonth(today));
  const rows = getMonthRows(month, toCalendarDay(today));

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
