import { Pulse } from '@/platform/transitions';
import { StyleSheet } from 'react-native';
import { FadeIn, FadeOut, useReducedMotion } from 'react-native-reanimated';
import { AnimatedBox } from '../primitives/AnimatedBox';
import { Box } from '../primitives/Box';
import { useTheme } from '../theme/useTheme';

const NOTIFICATION_BUBBLE_DIMENSIONS = 11;

interface NotificationBubbleProps {
  side?: 'left' | 'right';
  /** What the dot says to screen readers, unless the name of its parent does. */
  'aria-label'?: string;
}

/** A pulsing dot on the upper corner of its parent, which means that there is something new. */
export function NotificationBubble({ side = 'right', 'aria-label': label }: NotificationBubbleProps) {
  const { colors, borderRadii } = useTheme();
  const isMotionReduced = useReducedMotion();
  return (
    <AnimatedBox
      role="img"
      aria-label={label}
      aria-hidden={!label}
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
      {!isMotionReduced && (
        <Pulse
          style={[styles.pulse, { backgroundColor: colors.notification, borderRadius: borderRadii.l }]}
        />
      )}
      <Box flex={1} borderRadius="l" backgroundColor="notification" />
    </AnimatedBox>
  );
}

const styles = StyleSheet.create({
  pulse: { position: 'absolute', top: 1, left: 1, right: 1, bottom: 1 },
});
