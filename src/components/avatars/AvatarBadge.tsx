import { Chip, type ChipProps } from '../chips/Chip';
import { Box } from '../primitives/Box';
import { useTheme } from '../theme/useTheme';

/** A chip over the lower edge of an avatar. */
export function AvatarBadge({ fontFamily, children }: Pick<ChipProps, 'fontFamily' | 'children'>) {
  const { spacing } = useTheme();
  return (
    <Box position="absolute" bottom={-spacing.sToM} alignSelf="center">
      <Chip color="secondary" borderWidth={1} borderColor="background" fontFamily={fontFamily}>
        {children}
      </Chip>
    </Box>
  );
}
