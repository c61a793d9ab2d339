import { Circle, type CircleProps, Rect, type RectProps } from 'react-native-svg';
import type { TextVariantName } from '../theme/theme';
import { useTheme } from '../theme/useTheme';

const TEXT_RADIUS = 5;

function SkeletonRect(props: RectProps) {
  return <Rect {...props} />;
}

/** A circle in the top left corner, unless it has a centre. */
function SkeletonCircle({ r, cx = r, cy = r, ...props }: CircleProps) {
  return <Circle r={r} cx={cx} cy={cy} {...props} />;
}

interface SkeletonTextProps extends RectProps {
  variant?: TextVariantName;
}

/** A bar as high as a line of text. */
function SkeletonText({ variant = 'bodySmall', width = '100%', ...props }: SkeletonTextProps) {
  const { textVariants } = useTheme();
  return (
    <SkeletonRect
      width={width}
      height={textVariants[variant].lineHeight}
      rx={TEXT_RADIUS}
      ry={TEXT_RADIUS}
      {...props}
    />
  );
}

/** The shapes that a `SkeletonContainer` can contain. */
export const Skeleton = { Rect: SkeletonRect, Circle: SkeletonCircle, Text: SkeletonText };
