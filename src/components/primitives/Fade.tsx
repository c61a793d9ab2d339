import { Layer } from '@/platform/layers';
import { withTransitions } from '@/platform/transitions';
import { type ReactNode, useEffect, useState } from 'react';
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

interface UntilFadedProps extends Pick<Required<FadeProps>, 'isShown' | 'duration'> {
  children: ReactNode;
}

/** Unmounts its children once the `Fade` around them has ended. Endless animations would go on unseen. */
export function UntilFaded({ isShown, duration, children }: UntilFadedProps) {
  const [isVisible, setIsVisible] = useState(isShown);
  if (isShown && !isVisible) setIsVisible(true);
  useEffect(() => {
    if (isShown) return undefined;
    const timer = setTimeout(() => setIsVisible(false), duration);
    return () => clearTimeout(timer);
  }, [isShown, duration]);
  return isVisible && children;
}
