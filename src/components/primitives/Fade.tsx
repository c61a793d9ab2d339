import { Layer } from '@/platform/layers';
import { withTransitions } from '@/platform/transitions';
import { useTheme } from '../theme/useTheme';
import type { BoxProps } from './Box';
import { BOX, resolveTokens } from './tokens';
import { getFade } from './TransitionBox';

const FadingLayer = withTransitions(Layer);

interface FadeProps extends Omit<BoxProps, 'ref' | 'opacity'> {
  isShown: boolean;
  /** Duration of the fade, in milliseconds. */
  duration?: number;
}

/**
 * Fades its content in and out. Content that has faded out gets no touches and is hidden from the keyboard and screen
 * readers.
 */
export function Fade({ isShown, duration = 300, style, ...props }: FadeProps) {
  const { tokenStyle, otherProps } = resolveTokens(props, BOX, useTheme());
  const fade = getFade(isShown ? 1 : 0, duration);
  return <FadingLayer isCovered={!isShown} {...otherProps} style={[tokenStyle, style, fade]} />;
}
