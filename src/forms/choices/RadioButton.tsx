import { PressableHighlight, type PressableHighlightProps } from '@/components/buttons/PressableHighlight';
import { DISABLED_FIELDS_OPACITY } from '@/components/fields/textFieldConstants';
import { FadingBox, getFade } from './FadingBox';
import { LabelledRadio } from './LabelledRadio';
import { RadioButtonRow } from './RadioButtonRow';

const FADE_DURATION = 200;
/** Half of the room between two buttons. */
const TOUCH_MARGIN = 8;

export interface RadioButtonProps extends Omit<PressableHighlightProps, 'children'> {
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
      <FadingBox
        flexDirection="row"
        alignItems="center"
        style={getFade(disabled ? DISABLED_FIELDS_OPACITY : 1, FADE_DURATION)}
      >
        <LabelledRadio isSelected={isSelected}>{children}</LabelledRadio>
      </FadingBox>
    </PressableHighlight>
  );
}
