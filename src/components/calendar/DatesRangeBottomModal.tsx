import { useTranslation } from '@/i18n/useTranslation';
import type { Ref } from 'react';
import { BottomModal } from '../sheets/BottomModal';
import { DismissBottomModalButton } from '../sheets/DismissBottomModalButton';
import type { BottomModalHandle } from '../sheets/types';
import { Calendar } from './Calendar';
import type { DatesRange } from './datesRange';
import { useCalendarSelectedDaysFromRange } from './useCalendarSelectedDaysFromRange';

const SNAP_POINTS = [520];

interface DatesRangeBottomModalProps {
  ref?: Ref<BottomModalHandle>;
  label?: string;
  range: DatesRange;
  /** Without a day the range is to be cleared. */
  onDaySelect: (day?: string) => void;
}

export function DatesRangeBottomModal({ ref, label, range, onDaySelect }: DatesRangeBottomModalProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'datePicker' });
  const selectedDays = useCalendarSelectedDaysFromRange({ range });

  return (
    <BottomModal ref={ref} name="dates-range" aria-label={label} shouldDelayRender snapPoints={SNAP_POINTS}>
      <Calendar flex={1} selectedDays={selectedDays} onDaySelect={onDaySelect} />
      <DismissBottomModalButton variant="contained" marginTop="m">
        {t('validate')}
      </DismissBottomModalButton>
      <DismissBottomModalButton
        variant="contained"
        color="secondary"
        marginTop="s"
        onPress={() => onDaySelect()}
      >
        {t('delete')}
      </DismissBottomModalButton>
    </BottomModal>
  );
}
