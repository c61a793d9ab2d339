import { Box, type BoxProps } from '../primitives/Box';
import { useTheme } from '../theme/useTheme';
import { FROM_TO_CIRCLE_DIMENSION, FromTo } from './FromTo';
import { SmallRideLocation } from './SmallRideLocation';

/** The column of icons under which the circles stand in the user's own lists. */
const ICONS_WIDTH = 16;

interface Location {
  postalCode?: string | null;
  city?: string | null;
}

interface SmallRideLocationsProps extends Omit<BoxProps, 'children'> {
  from: Location;
  to: Location;
  inDeliveriesOrOwnedRides?: boolean;
}

export function SmallRideLocations({
  from,
  to,
  inDeliveriesOrOwnedRides = false,
  ...props
}: SmallRideLocationsProps) {
  const { spacing } = useTheme();
  const color = inDeliveriesOrOwnedRides ? 'textDefault' : undefined;
  const inset = inDeliveriesOrOwnedRides ? (ICONS_WIDTH - FROM_TO_CIRCLE_DIMENSION) / 2 : 0;

  return (
    <Box flexDirection="row" alignItems="center" {...props}>
      <FromTo
        paddingVertical="xs"
        circleBorderColor={inDeliveriesOrOwnedRides ? 'iconHighlighted' : undefined}
        style={{ marginLeft: inset }}
      />
      <Box flex={1} style={{ marginLeft: spacing.sToM + inset }}>
        <SmallRideLocation {...from} color={color} />
        <SmallRideLocation {...to} color={color} marginTop="s" />
      </Box>
    </Box>
  );
}
