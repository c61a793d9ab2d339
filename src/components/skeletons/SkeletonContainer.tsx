import { operatingSystem } from '@/platform/system';
import { type ReactNode, useEffect, useId } from 'react';
import {
  createAnimatedComponent,
  Easing,
  useAnimatedProps,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { ClipPath, Defs, G, LinearGradient, Rect, Stop, Svg, type SvgProps } from 'react-native-svg';
import { useTheme } from '../theme/useTheme';

interface SkeletonContainerProps extends Omit<SvgProps, 'children'> {
  /** Whether a bright gradient moves across the shapes. */
  animate?: boolean;
  /** The shapes of `Skeleton`. */
  children: ReactNode;
}

const IS_ANIMATED_BY_DEFAULT = operatingSystem === 'ios';

/** A placeholder for content that is still loading. */
export function SkeletonContainer({
  animate = IS_ANIMATED_BY_DEFAULT,
  children,
  ...props
}: SkeletonContainerProps) {
  const { colors } = useTheme();
  const shapesId = useId();
  return (
    <Svg aria-hidden {...props}>
      <Defs>
        <ClipPath id={shapesId}>{children}</ClipPath>
      </Defs>
      <G clipPath={`url(#${shapesId})`}>
        <Rect width="100%" height="100%" fill={colors.dividerDefault} />
        {animate && <Shine />}
      </G>
    </Svg>
  );
}

const AnimatedRect = createAnimatedComponent(Rect);

const GRADIENT_ID = 'skeleton-shine';
const CROSSING = { duration: 1200, easing: Easing.linear };

/** A bright gradient that moves across the skeleton in an endless loop. */
function Shine() {
  const { colors } = useTheme();
  const isMotionReduced = useReducedMotion();
  const progress = useSharedValue(0);
  useEffect(() => {
    if (!isMotionReduced) progress.set(withRepeat(withTiming(1, CROSSING), -1));
  }, [isMotionReduced, progress]);
  const animatedProps = useAnimatedProps(() => ({ x: `${200 * progress.get() - 100}%` }));

  return (
    <>
      <Defs>
        <LinearGradient id={GRADIENT_ID}>
          <Stop offset="0" stopColor={colors.surfaceLight} stopOpacity={0} />
          <Stop offset="0.5" stopColor={colors.surfaceLight} />
          <Stop offset="1" stopColor={colors.surfaceLight} stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <AnimatedRect animatedProps={animatedProps} width="100%" height="100%" fill={`url(#${GRADIENT_ID})`} />
    </>
  );
}
