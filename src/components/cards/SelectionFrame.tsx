import { withTransitions } from '@/platform/transitions';
import { Box } from '../primitives/Box';
import type { ColorRole } from '../theme/colors';
import { useTheme } from '../theme/useTheme';

const ChangingBox = withTransitions(Box);

const CHANGE = { transitionProperty: 'all', transitionDuration: '300ms' } as const;

/** The border of a selectable card, laid over it; it changes colour smoothly. */
export function SelectionFrame({ color }: { color: ColorRole }) {
  const { colors } = useTheme();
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
      style={[CHANGE, { borderColor: colors[color] }]}
    />
  );
}
