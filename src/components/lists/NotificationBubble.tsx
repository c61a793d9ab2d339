import { FadeIn, FadeOut, useReducedMotion } from 'react-native-reanimated';
import { AnimatedBox } from '../primitives/AnimatedBox';
import { Box } from '../primitives/Box';

export const NOTIFICATION_BUBBLE_DIMENSIONS = 11;

const PULSE = {
  animationName: {
    from: { transform: [{ scale: 0.9 }], opacity: 0.6 },
    to: { transform: [{ scale: 2 }], opacity: 0 },
  },
  animationDuration: '1100ms',
  animationTimingFunction: 'ease-in-out',
  animationIterationCount: 'infinite',
} as const;

/** A pulsing dot on the upper corner of its parent, which means that there is something new. */
export function NotificationBubble({ side = 'right' }: { side?: 'left' | 'right' }) {
  const isMotionReduced = useReducedMotion();
  return (
    <AnimatedBox
      aria-hidden
      entering={FadeIn}
      exiting={FadeOut}
      pointerEvents="none"
      position="absolute"
      top={-1}
      {...{ [side]: -1 }}
      zIndex="front"
      width={NOTIFICATION_BUBBLE_DIMENSIONS}
      height={NOTIFICATION_BUBBLE_DIMENSIONS}
      backgroundColor="background"
      style={{ borderRadius: NOTIFICATION_BUBBLE_DIMENSIONS / 2, padding: 1 }}
    >
      <AnimatedBox
        position="absolute"
        top={1}
        left={1}
        right={1}
        bottom={1}
        borderRadius="l"
        backgroundColor="notification"
        style={isMotionReduced ? undefined : PULSE}
      />
      <Box flex={1} borderRadius="l" backgroundColor="notification" />
    </AnimatedBox>
  );
}
