import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { operatingSystem } from './system';

export interface DateLimits {
  minimumDate?: Date;
  maximumDate?: Date;
}

export interface DateWheelProps extends DateLimits {
  label?: string;
  value: Date;
  /** Called at every turn. */
  onChange: (date: Date) => void;
}

export interface DateDialog extends DateLimits {
  value: Date;
  onChoose: (date: Date) => void;
  deleteLabel: string;
  onDelete: () => void;
}

/** Shows the system's own dialog. Who leaves it without choosing is not heard of. */
export type OpenDateDialog = (dialog: DateDialog) => void;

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
