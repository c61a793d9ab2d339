import { useEffect, useState } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { AnimatedText } from '../primitives/AnimatedText';
import { Text, type TextProps } from '../primitives/Text';

/** Keeps the height of a line, also in browsers, where a plain blank that stands alone has none. */
const BLANK = '\u00a0';

export interface ScreenHeaderTitleProps extends TextProps {
  /** Slides the title in when its words come later than the screen, and out when they go. */
  animated?: boolean;
  /** Whether an animated title shows. */
  display?: boolean;
}

export function ScreenHeaderTitle({ animated = false, display, children, ...props }: ScreenHeaderTitleProps) {
  const titleProps = {
    role: 'heading',
    flex: 1,
    color: 'highlighted',
    numberOfLines: 1,
    variant: 'heading1',
    ...props,
  } as const;

  return animated ? (
    <AnimatedScreenHeaderTitle display={display} {...titleProps}>
      {children}
    </AnimatedScreenHeaderTitle>
  ) : (
    <Text {...titleProps}>{children || BLANK}</Text>
  );
}

const HIDDEN_OFFSET = -10;
const SLIDE = { duration: 500, easing: Easing.bezier(0.25, 0.1, 0.25, 1) };
const FADE = { duration: 400 };

function AnimatedScreenHeaderTitle({
  display = true,
  style,
  children,
  ...props
}: TextProps & { display?: boolean }) {
  const isVisible = display && Boolean(children);
  // Words that come with the screen are there at once.
  const offset = useSharedValue(isVisible ? 0 : HIDDEN_OFFSET);
  const opacity = useSharedValue(isVisible ? 1 : 0);
  /** Words that go are still there while they slide out. */
  const [lastWords, setLastWords] = useState(children);
  if (children && children !== lastWords) setLastWords(children);

  useEffect(() => {
    offset.set(withTiming(isVisible ? 0 : HIDDEN_OFFSET, SLIDE));
    opacity.set(withTiming(isVisible ? 1 : 0, FADE));
  }, [isVisible, offset, opacity]);

  const movement = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateX: offset.get() }],
  }));

  return (
    <AnimatedText aria-hidden={!isVisible} {...props} style={[style, movement]}>
      {children || lastWords || BLANK}
    </AnimatedText>
  );
}
