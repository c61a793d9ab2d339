import { Circle, Svg } from 'react-native-svg';
import { Box } from '../primitives/Box';
import { useTheme } from '../theme/useTheme';
import { MAXIMUM_RATE } from './Rate';

const STROKE_WIDTH = 3;

/** A ring around an avatar that its owner's rate fills. */
export function RateCircularProgress({ width, rate }: { width: number; rate: number }) {
  const { colors } = useTheme();
  const size = width + 2 * STROKE_WIDTH;
  const circle = { cx: size / 2, cy: size / 2, r: (size - STROKE_WIDTH) / 2, strokeWidth: STROKE_WIDTH };
  const length = 2 * Math.PI * circle.r;

  return (
    <Box aria-hidden position="absolute" bottom={-STROKE_WIDTH} left={-STROKE_WIDTH}>
      {/* Drawings start at three o'clock, the ring at the bottom. */}
      <Svg width={size} height={size} style={{ transform: [{ rotate: '90deg' }] }}>
        <Circle {...circle} fill="none" stroke={colors.secondary} />
        <Circle
          {...circle}
          fill="none"
          stroke={colors.primary}
          strokeLinecap="round"
          strokeDasharray={[(length * rate) / MAXIMUM_RATE, length]}
        />
      </Svg>
    </Box>
  );
}
