import { operatingSystem } from '@/platform/system';
import { type ReactNode, useId } from 'react';
import { ClipPath, Defs, G, Rect, Svg, type SvgProps } from 'react-native-svg';
import { useTheme } from '../theme/useTheme';
import { Shine } from './Shine';

export interface SkeletonContainerProps extends Omit<SvgProps, 'children'> {
  /** Whether a shine moves over the shapes. */
  animate?: boolean;
  /** The shapes. */
  children: ReactNode;
}

/** Draws the shapes of content that is still to come. */
export function SkeletonContainer({
  animate = operatingSystem === 'ios',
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
