import { PressableHighlight, type PressableHighlightProps } from '@/components/buttons/PressableHighlight';
import { TextField, type TextFieldProps } from '@/components/fields/TextField';
import type { BottomModalHandle } from '@/components/sheets/types';
import { formatDate } from '@/i18n/dates';
import { useTranslation } from '@/i18n/useTranslation';
import { openDateDialog } from '@/platform/date-picker';
import type { DateLimits } from '@/platform/date-picker/types';
import { useRef } from 'react';
import { DateModal } from './DateModal';

const SHOWN_FORMAT = 'dd/MM/yyyy';

export interface DateFieldProps extends Omit<PressableHighlightProps, 'children' | 'onPress'> {
  /** Names the field where its label cannot be seen. */
  label?: string;
  value: Date | null | undefined;
  onChange: (date: Date | null) => void;
  /** Where the picker of an empty field starts: the first possible day, or else today. */
  firstOpenDate?: Date;
  dateTimePickerProps?: DateLimits;
  textFieldProps?: Omit<TextFieldProps, 'disabled'>;
}

/** A date that is picked, never typed. */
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

  const openPicker = () => {
    if (!openDateDialog) {
      modal.current?.present();
      return;
    }
    openDateDialog({
      value: value ?? firstOpenDate ?? new Date(),
      onChoose: onChange,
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
        onChange={onChange}
        dateTimePickerProps={dateTimePickerProps}
      />
    </>
  );
}
