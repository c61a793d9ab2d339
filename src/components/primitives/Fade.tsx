import { Layer } from '@/platform/layers';
import type { LayerProps } from '@/platform/layers/types';
import { withTransitions } from '@/platform/transitions';

const FadingLayer = withTransitions(Layer);

interface FadeProps extends Omit<LayerProps, 'isCovered' | 'takesFocus'> {
  isShown: boolean;
  /** In milliseconds. */
  duration?: number;
}

/** Fades in and out. What has faded out is there for nobody: no finger, no key, no screen reader. */
export function Fade({ isShown, duration = 300, style, ...props }: FadeProps) {
  const fade = {
    opacity: isShown ? 1 : 0,
    transitionProperty: 'opacity',
    transitionDuration: `${duration}ms`,
  } as const;
  return <FadingLayer isCovered={!isShown} style={[style, fade]} {...props} />;
}
