import { readDay } from '@/core/days';
import { formatDate } from '@/i18n/dates';
import { useTranslation } from '@/i18n/useTranslation';
import CalendarIcon from '@assets/icons/calendar.svg';
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { type Ref, useRef } from 'react';
import { PressableHighlight, type PressableHighlightProps } from '../buttons/PressableHighlight';
import { FieldFrame, type TextFieldColor } from '../fields/FieldFrame';
import { TEXT_FIELD_VERTICAL_PADDING } from '../fields/textFieldConstants';
import { TextFieldIcon } from '../fields/TextFieldIcon';
import { Box } from '../primitives/Box';
import { BottomModal } from '../sheets/BottomModal';
import type { BottomModalHandle } from '../sheets/types';
import { Calendar } from './Calendar';
import { DateSheetButtons } from './DateSheetButtons';
import { type DatesRange, handleDatesRangeSelection, useCalendarSelectedDaysFromRange } from './datesRange';
import { DatesRangeText } from './DatesRangeText';

interface DatesRangeFieldProps extends Omit<PressableHighlightProps, 'children'> {
  range: DatesRange;
  onChange: (range: DatesRange) => void;
  color?: TextFieldColor;
  /** Names the field for screen readers. */
  label?: string;
}

/** Shows a range of days like a text field and lets a sheet change it. */
export function DatesRangeField({
  range,
  onChange,
  color = 'default',
  label,
  disabled = false,
  ...props
}: DatesRangeFieldProps) {
  const modal = useRef<BottomModalHandle>(null);
  const { t } = useTranslation('commons', { keyPrefix: 'datePicker' });
  const days = getDaysText(range) || t('buttonPlaceholder');

  const handleDaySelect = (date?: string) => {
    if (date) handleDatesRangeSelection({ date, range, setRange: onChange });
    else onChange({ start: '', end: '' });
  };

  return (
    <>
      <PressableHighlight
        aria-label={label ? `${label} : ${days}` : days}
        disabled={disabled}
        onPress={() => modal.current?.present()}
        {...props}
      >
        <FieldFrame
          color={color}
          disabled={disabled}
          pointerEvents="none"
          padding="sToM"
          paddingVertical={TEXT_FIELD_VERTICAL_PADDING}
        >
          <TextFieldIcon icon={CalendarIcon} marginRight="sToM" />
          {/* Let the dates wrap: at large text sizes, they need two lines on a small screen. */}
          <Box flex={1} flexDirection="row" flexWrap="wrap" alignItems="center">
            <DatesRangeText range={range} />
          </Box>
        </FieldFrame>
      </PressableHighlight>
      <DatesRangeBottomModal ref={modal} label={label} range={range} onDaySelect={handleDaySelect} />
    </>
  );
}

/** Returns the text of a range, such as "3 mai 2024 – 7 mai 2024". */
function getDaysText(range: DatesRange): string {
  const days = new Set([range?.start, range?.end]);
  return [...days].flatMap((day) => (day ? formatDate(readDay(day), 'd MMMM yyyy') : [])).join(' – ');
}

const SNAP_POINTS = [520];
/** At large text sizes, the content is higher than the sheet and scrolls. */
const FILLING = { flexGrow: 1 };

interface DatesRangeBottomModalProps {
  ref?: Ref<BottomModalHandle>;
  label?: string;
  range: DatesRange;
  /** Called without a day to clear the range. */
  onDaySelect: (day?: string) => void;
}

function DatesRangeBottomModal({ ref, label, range, onDaySelect }: DatesRangeBottomModalProps) {
  const selectedDays = useCalendarSelectedDaysFromRange({ range });

  return (
    <BottomModal ref={ref} name="dates-range" aria-label={label} shouldDelayRender snapPoints={SNAP_POINTS}>
      <BottomSheetScrollView contentContainerStyle={FILLING}>
        <Calendar flex={1} selectedDays={selectedDays} onDaySelect={onDaySelect} />
        <DateSheetButtons marginTop="m" onDelete={() => onDaySelect()} />
      </BottomSheetScrollView>
    </BottomModal>
  );
}
