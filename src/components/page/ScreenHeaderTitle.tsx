import { useEffect, useState } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { AnimatedText } from '../primitives/AnimatedText';
import { Text, type TextProps } from '../primitives/Text';
import { isTextLarge } from '../theme/isTextLarge';

/** A non-breaking space, which keeps the height of a line. In browsers, a plain space alone has no height. */
const BLANK = '\u00a0';

interface ScreenHeaderTitleProps extends TextProps {
  /** Slides the title in if its text arrives after the screen has opened, and out if the text is removed. */
  animated?: boolean;
  /** Whether the animated title is visible. */
  display?: boolean;
}

export function ScreenHeaderTitle({ animated = false, display, children, ...props }: ScreenHeaderTitleProps) {
  const titleProps = {
    role: 'heading',
    flex: 1,
    color: 'highlighted',
    numberOfLines: isTextLarge() ? 2 : 1,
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
  // A title that has its text at the first render appears without an animation.
  const offset = useSharedValue(isVisible ? 0 : HIDDEN_OFFSET);
  const opacity = useSharedValue(isVisible ? 1 : 0);
  /** The last text, which stays visible while the title slides out. */
  const [lastText, setLastText] = useState(children);
  if (children && children !== lastText) setLastText(children);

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
      {children || lastText || BLANK}
    </AnimatedText>
  );
}
