import { Text, type TextProps } from '../primitives/Text';
import { AnimatedScreenHeaderTitle } from './AnimatedScreenHeaderTitle';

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
    // The blank keeps the height of a line.
    <Text {...titleProps}>{children || ' '}</Text>
  );
}
