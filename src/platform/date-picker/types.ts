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
