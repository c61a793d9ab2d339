import type { Ride } from '@/api/records/ride';
import { operatingSystem } from '@/platform/system';
import { Box, type BoxProps } from '../primitives/Box';
import { SHADOW_PROPS } from '../primitives/shadow';
import { RideChips } from './chips/RideChips';
import { UrgentChip } from './chips/UrgentChip';
import { isRideUrgent } from './rules/urgency';
import { SmallRideDeliveryTime } from './SmallRideDeliveryTime';
import { SmallRideLocations } from './SmallRideLocations';
import { SmallRidePrice } from './SmallRidePrice';
import { SmallRideTitle } from './SmallRideTitle';

interface RidesSearchListItemProps extends Omit<BoxProps, 'children'> {
  ride: Ride;
  isInMap?: boolean;
  showBorder?: boolean;
}

/** The card of a ride that somebody may carry. */
export function RidesSearchListItem({
  ride,
  isInMap = false,
  showBorder = true,
  ...props
}: RidesSearchListItemProps) {
  const frame = showBorder
    ? ({ borderWidth: 1, borderColor: isInMap ? 'smallRideInMapBorder' : 'smallRideDefaultBorder' } as const)
    : operatingSystem === 'ios' && SHADOW_PROPS;

  return (
    <Box borderRadius="sToM" padding="sToM" backgroundColor="background" {...frame} {...props}>
      <Box flexDirection="row" alignItems="center">
        <SmallRideTitle rideId={ride.id} flex={1}>
          {ride.title}
        </SmallRideTitle>
        {isRideUrgent(ride) && <UrgentChip variant="text" useNewDesign marginLeft="m" />}
        <SmallRidePrice price={ride.rider_price} marginLeft="sToM" />
      </Box>
      <SmallRideLocations
        from={{ postalCode: ride.from_address_postal_code, city: ride.from_address_city }}
        to={{ postalCode: ride.to_address_postal_code, city: ride.to_address_city }}
        marginTop="sToStoM"
      />
      <Box flexDirection="row" alignItems="center" justifyContent="space-between">
        <SmallRideDeliveryTime ride={ride} flexShrink={1} />
        <Box flexDirection="row" flexWrap="wrap" justifyContent="flex-end" maxWidth="60%">
          <RideChips ride={ride} variant="icon" color="defaultLight" excludedChips={['urgent']} />
        </Box>
      </Box>
    </Box>
  );
}
