import { withTransitions } from '@/platform/transitions';
import { Box } from '../primitives/Box';

const FadingBox = withTransitions(Box);

const FADE = { transitionProperty: 'opacity', transitionDuration: '100ms' } as const;

export function FocusOutline({ isShown }: { isShown: boolean }) {
  return (
    <FadingBox
      pointerEvents="none"
      position="absolute"
      top={0}
      left={0}
      width="100%"
      height="100%"
      borderRadius="s"
      borderWidth={1}
      borderColor="primary"
      style={[FADE, { opacity: isShown ? 1 : 0 }]}
    />
  );
}
