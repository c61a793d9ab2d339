import { type ReactNode, useEffect, useState } from 'react';
import { FadeIn } from 'react-native-reanimated';
import { AnimatedBox } from '../primitives/AnimatedBox';
import { Box, type BoxProps } from '../primitives/Box';

interface WithDelayedRenderProps extends BoxProps {
  shouldDelayRender?: boolean;
  children?: ReactNode;
}

/** Draws its children one pass late, so that what surrounds them is there at once. */
export function WithDelayedRender({ shouldDelayRender = true, ...props }: WithDelayedRenderProps) {
  const [isReady, setIsReady] = useState(!shouldDelayRender);
  // eslint-disable-next-line react-hooks/set-state-in-effect -- a second pass is the whole point
  useEffect(() => setIsReady(true), []);

  if (!shouldDelayRender) return <Box {...props} />;
  return isReady ? <AnimatedBox entering={FadeIn} {...props} /> : null;
}
