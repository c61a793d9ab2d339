import { getDateFnsLocale } from '@/i18n/dateLocale';
import { upperFirst } from '../upperFirst';
import { Box } from '../primitives/Box';
import { Text } from '../primitives/Text';

/** From Monday on; date-fns counts from Sunday. */
const WEEKDAYS = [1, 2, 3, 4, 5, 6, 0] as const;

/** "Lun.", "Mar." and so on. */
const LABELS = WEEKDAYS.map(
  (day) => `${upperFirst(getDateFnsLocale()?.localize.day(day) ?? '').slice(0, 3)}.`,
);

export function WeekdaysRow() {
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
