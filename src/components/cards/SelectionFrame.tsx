import { withTransitions } from '@/platform/transitions';
import { Box, type BoxProps } from '../primitives/Box';

const ChangingBox = withTransitions(Box);

const CHANGE = { transitionProperty: 'all', transitionDuration: '300ms' } as const;

/** The border of a selectable card, laid over it; it changes colour smoothly. */
export function SelectionFrame({ borderColor }: Pick<BoxProps, 'borderColor'>) {
  return (
    <ChangingBox
      pointerEvents="none"
      position="absolute"
      top={0}
      left={0}
      width="100%"
      height="100%"
      borderWidth={1}
      borderRadius="s"
      borderColor={borderColor}
      style={CHANGE}
    />
  );
}
