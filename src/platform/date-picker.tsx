import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { operatingSystem } from './system';

export interface DateLimits {
  minimumDate?: Date;
  maximumDate?: Date;
}

export interface DateWheelProps extends DateLimits {
  label?: string;
  value: Date;
  /** Called with each value on which the wheel stops. */
  onChange: (date: Date) => void;
}

export interface DateDialog extends DateLimits {
  value: Date;
  onChoose: (date: Date) => void;
  deleteLabel: string;
  onDelete: () => void;
}

/** Opens the system's date dialog. No callback runs when the user cancels it. */
export type OpenDateDialog = (dialog: DateDialog) => void;

/** Only Android has a date dialog. Where this is undefined, show a `DateWheel`. */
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
