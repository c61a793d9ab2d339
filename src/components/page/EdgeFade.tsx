import { useId } from 'react';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';
import { Box, type BoxProps } from '../primitives/Box';
import type { ColorRole } from '../theme/colors';
import { useTheme } from '../theme/useTheme';

interface EdgeFadeProps extends BoxProps {
  /** Where the page's content is gone altogether. */
  toward: 'top' | 'bottom';
  height: number;
  /** The page's own. */
  color?: ColorRole;
}

/**
 * Stands after what stays in place, over the beginning of what scrolls below it. It alone is raised: what stays would
 * take the presses beside its buttons from the page.
 */
export function FadeBelow({ color }: Pick<EdgeFadeProps, 'color'>) {
  const { spacing } = useTheme();
  // No more than the least room that pages leave above their content.
  const height = spacing.s;
  return (
    <EdgeFade toward="top" height={height} color={color} zIndex="front" style={{ marginBottom: -height }} />
  );
}

/** Stands first in what stays in place, over the end of what scrolls above it. */
export function FadeAbove({ color }: Pick<EdgeFadeProps, 'color'>) {
  const { spacing } = useTheme();
  return (
    <EdgeFade
      toward="bottom"
      height={spacing.s}
      color={color}
      position="absolute"
      left={0}
      right={0}
      style={{ top: -spacing.s }}
    />
  );
}

/** Lets the content that scrolls below it fade into the page's ground, where it would be cut. */
export function EdgeFade({ toward, height, color = 'background', ...props }: EdgeFadeProps) {
  const { colors } = useTheme();
  const gradientId = useId();
  const [start, end] = toward === 'top' ? [1, 0] : [0, 1];
  return (
    <Box aria-hidden pointerEvents="none" height={height} {...props}>
      <Svg width="100%" height="100%">
        <Defs>
          <LinearGradient id={gradientId} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={colors[color]} stopOpacity={start} />
            <Stop offset="1" stopColor={colors[color]} stopOpacity={end} />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${gradientId})`} />
      </Svg>
    </Box>
  );
}
