import { memo } from 'react';
import { Text } from '../primitives/Text';
import type { TextColor } from '../primitives/textStyles';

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

/** Each tap on the calendar changes a few of its many days. */
export const CalendarItem = memo(DayLabel);
