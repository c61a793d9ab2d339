import { PressableHighlight, type PressableHighlightProps } from '@/components/buttons/PressableHighlight';
import { DateSheetButtons } from '@/components/calendar/DateSheetButtons';
import { TextField, type TextFieldProps } from '@/components/fields/TextField';
import { BottomModal } from '@/components/sheets/BottomModal';
import type { BottomModalHandle } from '@/components/sheets/types';
import { toMiddleOfDay } from '@/core/days';
import { formatDate } from '@/i18n/dates';
import { useTranslation } from '@/i18n/useTranslation';
import { DateWheel, openDateDialog, type DateLimits } from '@/platform/date-picker';
import { type Ref, useRef, useState } from 'react';

const SHOWN_FORMAT = 'dd/MM/yyyy';

export interface DateFieldProps extends Omit<PressableHighlightProps, 'children' | 'onPress'> {
  /** The name of the field for screen readers. */
  label?: string;
  value: Date | null | undefined;
  onChange: (date: Date | null) => void;
  /** The day that the picker of an empty field shows first. Today by default. */
  firstOpenDate?: Date;
  dateTimePickerProps?: DateLimits;
  textFieldProps?: Omit<TextFieldProps, 'disabled'>;
}

/** A field that opens a date picker. Dates cannot be typed. */
export function DateField({
  label,
  value,
  onChange,
  firstOpenDate,
  dateTimePickerProps,
  textFieldProps,
  disabled,
  ...props
}: DateFieldProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'datePicker' });
  const modal = useRef<BottomModalHandle>(null);
  const text = value ? formatDate(value, SHOWN_FORMAT) : '';
  const placeholder = textFieldProps?.textInputProps?.placeholder ?? t('buttonPlaceholder');

  const choose = (date: Date | null) => onChange(date && toMiddleOfDay(date));

  const openPicker = () => {
    if (!openDateDialog) {
      modal.current?.present();
      return;
    }
    openDateDialog({
      value: value ?? firstOpenDate ?? new Date(),
      onChoose: choose,
      deleteLabel: t('delete'),
      onDelete: () => onChange(null),
      ...dateTimePickerProps,
    });
  };

  return (
    <>
      <PressableHighlight
        aria-label={[label, text].filter(Boolean).join(' : ')}
        disabled={disabled}
        onPress={openPicker}
        {...props}
      >
        <TextField
          {...textFieldProps}
          disabled={disabled}
          textInputProps={{
            ...textFieldProps?.textInputProps,
            placeholder,
            value: text,
            editable: false,
          }}
        />
      </PressableHighlight>
      <DateModal
        ref={modal}
        label={label}
        value={value}
        firstOpenDate={firstOpenDate}
        onChange={choose}
        dateTimePickerProps={dateTimePickerProps}
      />
    </>
  );
}

interface DateModalProps extends Pick<
  DateFieldProps,
  'label' | 'value' | 'onChange' | 'firstOpenDate' | 'dateTimePickerProps'
> {
  ref: Ref<BottomModalHandle>;
}

/**
 * A sheet with a wheel. Each turn of the wheel changes the value. Opening and closing the sheet leaves an empty field
 * empty.
 */
function DateModal({ ref, label, value, onChange, firstOpenDate, dateTimePickerProps }: DateModalProps) {
  const [openDate, setOpenDate] = useState(new Date());
  const { minimumDate } = dateTimePickerProps ?? {};
  const date = value ?? firstOpenDate ?? openDate;
  // The wheel shows no day before `minimumDate`: count an earlier value as that day.
  const shownDate = minimumDate && date < minimumDate ? minimumDate : date;

  return (
    <BottomModal
      ref={ref}
      name="date"
      aria-label={label}
      // A finger that turns the wheel would also drag the sheet.
      enableContentPanningGesture={false}
      onPresent={() => setOpenDate(new Date())}
    >
      <DateWheel label={label} value={shownDate} onChange={onChange} {...dateTimePickerProps} />
      <DateSheetButtons onValidate={() => onChange(shownDate)} onDelete={() => onChange(null)} />
    </BottomModal>
  );
}
