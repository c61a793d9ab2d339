import { Box, type BoxProps } from '../primitives/Box';
import { Fade } from '../primitives/Fade';
import { CONTENT_WIDTH } from './contentWidth';
import { EdgeFade } from './EdgeFade';

const FADE_HEIGHT = 28;

interface FloatingFooterProps extends BoxProps {
  isShown?: boolean;
  /** Duration of fading in and out, in milliseconds. */
  fadeDuration?: number;
  /** Called with the height of the footer. The page needs this much padding after its content. */
  onHeightChange?: (height: number) => void;
}

/** Buttons that stay visible at the end of a page, while the page's content scrolls below them and fades out. */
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
