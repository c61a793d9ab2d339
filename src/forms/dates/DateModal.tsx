import { BottomModal } from '@/components/sheets/BottomModal';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useTranslation } from '@/i18n/useTranslation';
import { DateWheel } from '@/platform/date-picker';
import { type Ref, useState } from 'react';
import type { DateFieldProps } from './DateField';

interface DateModalProps extends Pick<
  DateFieldProps,
  'label' | 'value' | 'onChange' | 'firstOpenDate' | 'dateTimePickerProps'
> {
  ref: Ref<BottomModalHandle>;
}

/** A sheet with a wheel. Each turn is a choice; an empty field that is only looked at stays empty. */
export function DateModal({
  ref,
  label,
  value,
  onChange,
  firstOpenDate,
  dateTimePickerProps,
}: DateModalProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'datePicker' });
  const [openDate, setOpenDate] = useState(new Date());
  const shownDate = value ?? firstOpenDate ?? openDate;

  return (
    <BottomModal ref={ref} name="date" aria-label={label} onPresent={() => setOpenDate(new Date())}>
      <DateWheel label={label} value={shownDate} onChange={onChange} {...dateTimePickerProps} />
      <DismissBottomModalButton variant="contained" onPress={() => onChange(shownDate)}>
        {t('validate')}
      </DismissBottomModalButton>
      <DismissBottomModalButton
        variant="contained"
        color="secondary"
        marginTop="s"
        onPress={() => onChange(null)}
      >
        {t('delete')}
      </DismissBottomModalButton>
    </BottomModal>
  );
}
