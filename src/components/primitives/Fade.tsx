import { Layer } from '@/platform/layers';
import { withTransitions } from '@/platform/transitions';
import { useTheme } from '../theme/useTheme';
import type { BoxProps } from './Box';
import { BOX, resolveTokens } from './tokens';
import { getFade } from './TransitionBox';

const FadingLayer = withTransitions(Layer);

interface FadeProps extends Omit<BoxProps, 'ref' | 'opacity'> {
  isShown: boolean;
  /** In milliseconds. */
  duration?: number;
}

/** Fades in and out. What has faded out is there for nobody: no finger, no key, no screen reader. */
export function Fade({ isShown, duration = 300, style, ...props }: FadeProps) {
  const { tokenStyle, otherProps } = resolveTokens(props, BOX, useTheme());
  const fade = getFade(isShown ? 1 : 0, duration);
  return <FadingLayer isCovered={!isShown} {...otherProps} style={[tokenStyle, style, fade]} />;
}
