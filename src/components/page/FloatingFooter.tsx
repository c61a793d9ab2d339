import { Box, type BoxProps } from '../primitives/Box';
import { Fade } from '../primitives/Fade';
import { CONTENT_WIDTH } from './contentWidth';
import { EdgeFade } from './EdgeFade';

const FADE_HEIGHT = 28;

interface FloatingFooterProps extends BoxProps {
  isShown?: boolean;
  /** In milliseconds, for coming and going. */
  fadeDuration?: number;
  /** Hears how much of the page's end lies below it: that much room the page leaves after its content. */
  onHeightChange?: (height: number) => void;
}

/** The buttons that stay over the end of a page, on a ground that its content fades into. */
export function FloatingFooter({
  isShown = true,
  fadeDuration,
  onHeightChange,
  pointerEvents,
  style,
  ...props
}: FloatingFooterProps) {
  return (
    <Fade
      isShown={isShown}
      duration={fadeDuration}
      pointerEvents="box-none"
      position="absolute"
      left={0}
      right={0}
      bottom={0}
      onLayout={({ nativeEvent }) => onHeightChange?.(nativeEvent.layout.height)}
    >
      <EdgeFade toward="bottom" height={FADE_HEIGHT} />
      <Box backgroundColor="background" pointerEvents={pointerEvents}>
        <Box
          paddingHorizontal="m"
          paddingBottom="m"
          pointerEvents={pointerEvents}
          style={[CONTENT_WIDTH, style]}
          {...props}
        />
      </Box>
    </Fade>
  );
}
