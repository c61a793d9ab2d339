import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { operatingSystem } from '../system';
import type { DateDialog, DateWheelProps, OpenDateDialog } from './types';

/** Only Android has one; elsewhere the app shows the wheel. */
export const openDateDialog: OpenDateDialog | undefined =
  operatingSystem === 'android' ? openAndroidDialog : undefined;

function openAndroidDialog({ onChoose, deleteLabel, onDelete, ...dialog }: DateDialog) {
  DateTimePickerAndroid.open({
    ...dialog,
    mode: 'date',
    neutralButton: { label: deleteLabel },
    onValueChange: (_event, date) => onChoose(date),
    onNeutralButtonPress: onDelete,
  });
}

export function DateWheel({ label, onChange, ...props }: DateWheelProps) {
  return (
    <DateTimePicker
      {...props}
      accessibilityLabel={label}
      mode="date"
      display="spinner"
      locale="fr-FR"
      onValueChange={(_event, date) => onChange(date)}
    />
  );
}
