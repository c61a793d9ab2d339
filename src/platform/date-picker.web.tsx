import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';
import type { CSSProperties } from 'react';
import type { DateWheelProps, OpenDateDialog } from './date-picker';

export const openDateDialog: OpenDateDialog | undefined = undefined;

/** The format of a date input's `value`, in every language. */
const DAY_FORMAT = 'yyyy-MM-dd';

const STYLE: CSSProperties = {
  alignSelf: 'center',
  margin: 16,
  padding: 8,
  fontFamily: 'system-ui, sans-serif',
  fontSize: 20,
};

/** Browsers have a date input instead of a wheel. */
export function DateWheel({ label, value, minimumDate, maximumDate, onChange }: DateWheelProps) {
  return (
    <input
      type="date"
      aria-label={label}
      style={STYLE}
      defaultValue={format(value, DAY_FORMAT)}
      min={minimumDate && format(minimumDate, DAY_FORMAT)}
      max={maximumDate && format(maximumDate, DAY_FORMAT)}
      onChange={({ target }) => {
        const date = parse(target.value, DAY_FORMAT, value);
        if (isValid(date) && target.validity.valid) onChange(date);
      }}
    />
  );
}
