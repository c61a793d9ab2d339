import { PressableHighlight, type PressableHighlightProps } from '@/components/buttons/PressableHighlight';
import { FieldFrame } from '@/components/fields/FieldFrame';
import {
  TEXT_FIELD_HORIZONTAL_PADDING,
  TEXT_FIELD_VERTICAL_PADDING,
} from '@/components/fields/textFieldConstants';
import { AnimatedBox } from '@/components/primitives/AnimatedBox';
import { Box } from '@/components/primitives/Box';
import { isPlainText } from '@/components/primitives/isPlainText';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { Text } from '@/components/primitives/Text';
import type { BottomModalHandle } from '@/components/sheets/types';
import DropDownIcon from '@assets/icons/drop-down.svg';
import { type ReactNode, useRef } from 'react';
import {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import type { FieldError } from '../fields/FormField';
import type { SelectItems } from './selectItems';
import { SelectModal } from './SelectModal';

export interface SelectProps extends Omit<PressableHighlightProps, 'children' | 'onPress'> {
  /** The name of the field for screen readers. */
  label?: string;
  items: SelectItems;
  /** The key of the selected item. */
  selectedItem?: string;
  onChange: (key: string) => void;
  /** The title of the sheet with the list. */
  title?: string;
  placeholder?: string;
  error?: FieldError;
  /** An element to show in front of the value. */
  beforeValue?: ReactNode;
}

/** A field that looks like a text field and opens a sheet with a list. */
export function Select({
  label,
  items,
  selectedItem,
  onChange,
  title,
  placeholder,
  disabled,
  error,
  beforeValue,
  ...props
}: SelectProps) {
  const modal = useRef<BottomModalHandle>(null);
  const sheetPosition = useSharedValue(-1);
  const value = selectedItem === undefined ? undefined : items[selectedItem]?.label;
  const shownValue = value || placeholder;
  const isSpoken = !value || isPlainText(value);

  const choose = (key: string) => {
    // Read the sheet first: `onChange` may unmount this field.
    const sheet = modal.current;
    onChange(key);
    // Render the new value before the sheet starts to close.
    setTimeout(() => sheet?.dismiss());
  };

  return (
    <>
      <PressableHighlight
        // Leave out the placeholder: screen readers would read it as the value. A value that is an element has texts
        // of its own.
        aria-label={isSpoken ? [label, value].filter(Boolean).join(' : ') : undefined}
        disabled={disabled}
        onPress={() => modal.current?.present()}
        {...props}
      >
        <FieldFrame color={error ? 'error' : 'default'} disabled={disabled} pointerEvents="none">
          {beforeValue ? <Box marginLeft={TEXT_FIELD_HORIZONTAL_PADDING}>{beforeValue}</Box> : null}
          <Box
            flex={1}
            paddingVertical={TEXT_FIELD_VERTICAL_PADDING}
            paddingHorizontal={TEXT_FIELD_HORIZONTAL_PADDING}
          >
            {isPlainText(shownValue) ? (
              <Text
                numberOfLines={value ? undefined : 1}
                customColor={value ? 'textFieldTextColor' : 'textFieldPlaceholderColor'}
              >
                {shownValue}
              </Text>
            ) : (
              (shownValue ?? <Text> </Text>)
            )}
          </Box>
          <SelectArrow sheetPosition={sheetPosition} />
        </FieldFrame>
      </PressableHighlight>
      <SelectModal
        ref={modal}
        aria-label={label}
        title={title}
        items={items}
        selectedItem={selectedItem}
        onChange={choose}
        animatedIndex={sheetPosition}
      />
    </>
  );
}

const ARROW_WIDTH = 12;
const ARROW_HEIGHT = 7;

/** Rotates by 180° while the sheet opens, from position -1 (closed) to 0. */
function SelectArrow({ sheetPosition }: { sheetPosition: SharedValue<number> }) {
  const rotation = useAnimatedStyle(() => {
    const degrees = interpolate(sheetPosition.get(), [-1, 0], [0, -180], Extrapolation.CLAMP);
    return { transform: [{ rotate: `${degrees}deg` }] };
  });

  return (
    <AnimatedBox marginRight={TEXT_FIELD_HORIZONTAL_PADDING} style={rotation}>
      <SvgIcon icon={DropDownIcon} width={ARROW_WIDTH} height={ARROW_HEIGHT} />
    </AnimatedBox>
  );
}
