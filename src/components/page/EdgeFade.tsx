import { useId } from 'react';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';
import { Box, type BoxProps } from '../primitives/Box';
import type { ColorRole } from '../theme/colors';
import { useTheme } from '../theme/useTheme';

interface EdgeFadeProps extends BoxProps {
  /** The edge at which the scrolling content has faded out completely. */
  toward: 'top' | 'bottom';
  height: number;
  /** The background colour of the page. */
  color?: ColorRole;
}

/**
 * Render this component after a fixed header: the content below fades out where it scrolls under the header. Only the
 * fade has a `zIndex`, because a header in front of the content would take presses beside its own buttons.
 */
export function FadeBelow({ color }: Pick<EdgeFadeProps, 'color'>) {
  const { spacing } = useTheme();
  // Keep the fade no higher than the least padding above a page's content, which would otherwise look faded before it
  // scrolls.
  const height = spacing.s;
  return (
    <EdgeFade toward="top" height={height} color={color} zIndex="front" style={{ marginBottom: -height }} />
  );
}

/** Render this component first in a fixed footer: the content above fades out where it scrolls under the footer. */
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

/** A gradient over the edge of scrolling content, which would look cut off without it. */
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
