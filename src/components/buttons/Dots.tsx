import { useEffect } from 'react';
import {
  Easing,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { AnimatedBox } from '../primitives/AnimatedBox';
import { Box, type BoxProps } from '../primitives/Box';
import type { ColorRole } from '../theme/colors';

const DOTS_COUNT = 3;
const DOT_DIMENSIONS = 8;
const CYCLE_DURATION = 1200;

const PROGRESS_STOPS = [0, 0.25, 0.5, 0.75, 1];

/** The opacity of each dot at each stop. */
const DOTS_INTERPOLATIONS = [
  [1, 0.5, 0.1, 0.5, 1],
  [0.5, 1, 0.5, 0.1, 0.5],
  [0.1, 0.5, 1, 0.5, 0.25],
];

interface DotsProps extends BoxProps {
  color: ColorRole;
}

export function Dots({ color, ...props }: DotsProps) {
  const progress = useSharedValue(0);

  useEffect(() => {
    progress.set(withRepeat(withTiming(1, { duration: CYCLE_DURATION, easing: Easing.linear }), -1));
  }, [progress]);

  return (
    <Box flexDirection="row" {...props}>
      {DOTS_INTERPOLATIONS.map((opacities, index) => (
        <Dot
          key={index}
          color={color}
          progress={progress}
          opacities={opacities}
          marginRight={index < DOTS_COUNT - 1 ? 's' : undefined}
        />
      ))}
    </Box>
  );
}

interface DotProps extends Pick<BoxProps, 'marginRight'> {
  color: ColorRole;
  progress: SharedValue<number>;
  opacities: number[];
}

function Dot({ color, progress, opacities, marginRight }: DotProps) {
  const style = useAnimatedStyle(() => ({ opacity: interpolate(progress.get(), PROGRESS_STOPS, opacities) }));
  return (
    <AnimatedBox
      width={DOT_DIMENSIONS}
      height={DOT_DIMENSIONS}
      borderRadius="xs"
      backgroundColor={color}
      marginRight={marginRight}
      style={style}
    />
  );
}
