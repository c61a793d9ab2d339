import { AnimatedBox } from '@/components/primitives/AnimatedBox';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { getFade, TransitionBox } from '@/components/primitives/TransitionBox';
import { useSpringScale } from '@/components/primitives/useSpringScale';
import type { ColorRole } from '@/components/theme/colors';
import { useTheme } from '@/components/theme/useTheme';

const RADIO_COLORS = {
  default: 'radioDefaultColor',
  primary: 'primary',
  primaryContrast: 'primaryContrast',
} as const satisfies Record<string, ColorRole>;

export const RADIO_DEFAULT_DIMENSION = 18;

const FADE_DURATION = 200;
const SMALL_DOT = 0.6;

interface RadioProps extends Omit<BoxProps, 'children'> {
  color?: keyof typeof RADIO_COLORS;
  dimension?: number;
  /** Whether the circle is filled. */
  value: boolean;
}

/** The circle of a radio button. It takes no press: `RadioButton` does. */
export function Radio({
  color = 'default',
  dimension = RADIO_DEFAULT_DIMENSION,
  value,
  ...props
}: RadioProps) {
  const { spacing } = useTheme();
  const scale = useSpringScale({ isGrown: value, smallScale: SMALL_DOT, spring: 'default' });
  const dotDimension = dimension - spacing.s;

  return (
    <Box
      width={dimension}
      height={dimension}
      borderRadius="l"
      borderWidth={2}
      borderColor={RADIO_COLORS[color]}
      alignItems="center"
      justifyContent="center"
      {...props}
    >
      <TransitionBox style={getFade(value ? 1 : 0, FADE_DURATION)}>
        <AnimatedBox
          width={dotDimension}
          height={dotDimension}
          borderRadius="l"
          backgroundColor={RADIO_COLORS[color]}
          style={scale}
        />
      </TransitionBox>
    </Box>
  );
}
