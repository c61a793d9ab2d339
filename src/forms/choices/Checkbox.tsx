import { PressableHighlight, type PressableHighlightProps } from '@/components/buttons/PressableHighlight';
import { AnimatedBox } from '@/components/primitives/AnimatedBox';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { getFade, TransitionBox } from '@/components/primitives/TransitionBox';
import { useSpringScale } from '@/components/primitives/useSpringScale';
import type { ColorRole } from '@/components/theme/colors';
import CheckIcon from '@assets/icons/check.svg';

interface CheckboxProps
  extends Omit<PressableHighlightProps, 'children' | 'onPress'>, Pick<CheckboxMarkProps, 'color' | 'value'> {
  onChange?: (value: boolean) => void;
}

export function Checkbox({ color, value, onChange, ...props }: CheckboxProps) {
  return (
    <PressableHighlight
      role="checkbox"
      aria-checked={value}
      alignSelf="flex-start"
      hitSlop={12}
      onPress={() => onChange?.(!value)}
      {...props}
    >
      <CheckboxMark color={color} value={value} />
    </PressableHighlight>
  );
}

const CHECKBOX_COLORS = {
  primary: 'primary',
  primaryContrast: 'primaryContrast',
  secondary: 'secondary',
  error: 'error',
} as const satisfies Record<string, ColorRole>;

const DIMENSION = 20;
const TICK_DIMENSION = 12;
const SMALL_TICK = 0.7;
const FADE_DURATION = 100;

interface CheckboxMarkProps extends Omit<BoxProps, 'children'> {
  color?: keyof typeof CHECKBOX_COLORS;
  /** Whether the box is ticked. */
  value: boolean;
}

/** The box and its tick. It takes no press: `Checkbox` does. */
export function CheckboxMark({ color = 'primary', value, ...props }: CheckboxMarkProps) {
  const scale = useSpringScale({ isGrown: value, smallScale: SMALL_TICK, spring: 'wobbly' });
  return (
    <Box
      width={DIMENSION}
      height={DIMENSION}
      borderRadius="xs"
      borderWidth={2}
      borderColor={value ? CHECKBOX_COLORS[color] : 'radioDefaultColor'}
      backgroundColor="background"
      overflow="hidden"
      {...props}
    >
      <TransitionBox
        position="absolute"
        top="-5%"
        right="-5%"
        bottom="-5%"
        left="-5%"
        alignItems="center"
        justifyContent="center"
        backgroundColor={CHECKBOX_COLORS[color]}
        style={getFade(value ? 1 : 0, FADE_DURATION)}
      >
        <AnimatedBox style={scale}>
          <SvgIcon icon={CheckIcon} width={TICK_DIMENSION} height={TICK_DIMENSION} color="white" />
        </AnimatedBox>
      </TransitionBox>
    </Box>
  );
}
