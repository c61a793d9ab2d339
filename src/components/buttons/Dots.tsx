import { createOpacityLoop } from '@/platform/transitions';
import { Box, type BoxProps } from '../primitives/Box';
import { TransitionBox } from '../primitives/TransitionBox';
import type { ColorRole } from '../theme/colors';

const DOTS_COUNT = 3;
const DOT_DIMENSIONS = 8;
const CYCLE_DURATION = 1200;

/** The opacities that each dot goes through in a cycle. */
const DOTS_INTERPOLATIONS = [
  [1, 0.5, 0.1, 0.5, 1],
  [0.5, 1, 0.5, 0.1, 0.5],
  [0.1, 0.5, 1, 0.5, 0.25],
];

const DOTS_LOOPS = DOTS_INTERPOLATIONS.map((opacities) =>
  createOpacityLoop({ opacities, duration: CYCLE_DURATION }),
);

interface DotsProps extends BoxProps {
  color: ColorRole;
}

export function Dots({ color, ...props }: DotsProps) {
  return (
    <Box flexDirection="row" {...props}>
      {DOTS_LOOPS.map((loop, index) => (
        <TransitionBox
          key={index}
          width={DOT_DIMENSIONS}
          height={DOT_DIMENSIONS}
          borderRadius="xs"
          backgroundColor={color}
          marginRight={index < DOTS_COUNT - 1 ? 's' : undefined}
          style={loop}
        />
      ))}
    </Box>
  );
}
