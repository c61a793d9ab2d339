import CalendarIcon from '@assets/icons/calendar.svg';
import { useRef } from 'react';
import { PressableHighlight, type PressableHighlightProps } from '../buttons/PressableHighlight';
import { TEXT_FIELD_COLORS, type TextFieldColor } from '../fields/textFieldColors';
import { DISABLED_FIELDS_OPACITY, TEXT_FIELD_VERTICAL_PADDING } from '../fields/textFieldConstants';
import { TextFieldIcon } from '../fields/TextFieldIcon';
import { Box } from '../primitives/Box';
import type { BottomModalHandle } from '../sheets/types';
import type { DatesRange } from './datesRange';
import { DatesRangeBottomModal } from './DatesRangeBottomModal';
import { DatesRangeText } from './DatesRangeText';
import { handleDatesRangeSelection } from './handleDatesRangeSelection';

export interface DatesRangeFieldProps extends Omit<PressableHighlightProps, 'children'> {
  range: DatesRange;
  onChange: (range: DatesRange) => void;
  color?: TextFieldColor;
}

/** Shows a range of days like a text field and lets a sheet change it. */
export function DatesRangeField({
  range,
  onChange,
  color = 'default',
  disabled = false,
  ...props
}: DatesRangeFieldProps) {
  const modal = useRef<BottomModalHandle>(null);

  const handleDaySelect = (date?: string) => {
    if (date) handleDatesRangeSelection({ date, range, setRange: onChange });
    else onChange({ start: '', end: '' });
  };

  return (
    <>
      <PressableHighlight disabled={disabled} onPress={() => modal.current?.present()} {...props}>
        <Box
          pointerEvents="none"
          flexDirection="row"
          alignItems="center"
          borderRadius="s"
          borderWidth={1}
          borderColor={TEXT_FIELD_COLORS[color]}
          padding="sToM"
          paddingVertical={TEXT_FIELD_VERTICAL_PADDING}
          opacity={disabled ? DISABLED_FIELDS_OPACITY : undefined}
        >
          <TextFieldIcon icon={CalendarIcon} marginRight="sToM" />
          <DatesRangeText range={range} />
        </Box>
      </PressableHighlight>
      <DatesRangeBottomModal ref={modal} range={range} onDaySelect={handleDaySelect} />
    </>
  );
}
