import { PressableHighlight, type PressableHighlightProps } from '@/components/buttons/PressableHighlight';
import { DISABLED_FIELDS_OPACITY } from '@/components/fields/textFieldConstants';
import { Text } from '@/components/primitives/Text';
import { getFade, TransitionBox } from '@/components/primitives/TransitionBox';
import { StyleSheet } from 'react-native';
import { Radio } from './Radio';

const FADE_DURATION = 200;
/** Half of the space between two buttons, so that their touch areas do not overlap. */
const TOUCH_MARGIN = 8;

interface RadioButtonProps extends Omit<PressableHighlightProps, 'children'> {
  isSelected: boolean;
  variant?: 'row';
  /** The label. */
  children?: string;
}

export function RadioButton({ variant, isSelected, disabled = false, children, ...props }: RadioButtonProps) {
  if (variant === 'row') {
    return (
      <RadioButtonRow isSelected={isSelected} disabled={disabled} {...props}>
        {children}
      </RadioButtonRow>
    );
  }
  return (
    <PressableHighlight
      role="radio"
      aria-checked={isSelected}
      disabled={disabled}
      borderRadius="s"
      hitSlop={{ top: TOUCH_MARGIN, bottom: TOUCH_MARGIN }}
      {...props}
    >
      <TransitionBox
        flexDirection="row"
        alignItems="center"
        style={getFade(disabled ? DISABLED_FIELDS_OPACITY : 1, FADE_DURATION)}
      >
        <LabelledRadio isSelected={isSelected}>{children}</LabelledRadio>
      </TransitionBox>
    </PressableHighlight>
  );
}

/** How long a row takes to change its look, in milliseconds. */
const ROW_FADE_DURATION = 300;

interface RadioButtonRowProps extends Omit<PressableHighlightProps, 'children'> {
  isSelected: boolean;
  /** The label. */
  children?: string;
}

/** A radio button with a border around its row, which is filled while selected. */
function RadioButtonRow({ isSelected, disabled = false, children, ...props }: RadioButtonRowProps) {
  return (
    <PressableHighlight
      role="radio"
      aria-checked={isSelected}
      disabled={disabled}
      overflow="hidden"
      borderRadius="s"
      {...props}
    >
      <TransitionBox
        backgroundColor="secondary"
        style={[StyleSheet.absoluteFill, getFade(isSelected ? 1 : 0, ROW_FADE_DURATION)]}
      />
      <TransitionBox
        flexDirection="row"
        alignItems="center"
        padding="sToM"
        borderWidth={1}
        borderRadius="s"
        borderColor={isSelected ? 'radioButtonSelectedBorderColor' : 'radioButtonBorderColor'}
        style={getFade(disabled ? DISABLED_FIELDS_OPACITY : 1, ROW_FADE_DURATION)}
      >
        <LabelledRadio isSelected={isSelected}>{children}</LabelledRadio>
      </TransitionBox>
    </PressableHighlight>
  );
}

function LabelledRadio({ isSelected, children }: { isSelected: boolean; children?: string }) {
  return (
    <>
      <Radio color={isSelected ? 'primary' : 'default'} value={isSelected} />
      {children ? (
        <Text color="highlighted" marginLeft="s" flexShrink={1}>
          {children}
        </Text>
      ) : null}
    </>
  );
}
