import { PressableHighlight, type PressableHighlightProps } from '@/components/buttons/PressableHighlight';
import { DISABLED_FIELDS_OPACITY } from '@/components/fields/textFieldConstants';
import { StyleSheet } from 'react-native';
import { FadingBox, getFade } from './FadingBox';
import { LabelledRadio } from './LabelledRadio';

/** The animation system's default. */
const FADE_DURATION = 300;

export interface RadioButtonRowProps extends Omit<PressableHighlightProps, 'children'> {
  isSelected: boolean;
  /** The label. */
  children?: string;
}

/** A choice as wide as its row, filled when it is the one. */
export function RadioButtonRow({ isSelected, disabled = false, children, ...props }: RadioButtonRowProps) {
  return (
    <PressableHighlight
      role="radio"
      aria-checked={isSelected}
      disabled={disabled}
      overflow="hidden"
      borderRadius="s"
      {...props}
    >
      <FadingBox
        backgroundColor="secondary"
        style={[StyleSheet.absoluteFill, getFade(isSelected ? 1 : 0, FADE_DURATION)]}
      />
      <FadingBox
        flexDirection="row"
        alignItems="center"
        padding="sToM"
        borderWidth={1}
        borderRadius="s"
        borderColor={isSelected ? 'radioButtonSelectedBorderColor' : 'radioButtonBorderColor'}
        style={getFade(disabled ? DISABLED_FIELDS_OPACITY : 1, FADE_DURATION)}
      >
        <LabelledRadio isSelected={isSelected}>{children}</LabelledRadio>
      </FadingBox>
    </PressableHighlight>
  );
}
