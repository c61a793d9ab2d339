import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';
import { Chip, CHIP_MIN_HEIGHT } from '@/components/chips/Chip';
import { useToday } from '@/components/lists/useToday';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { RideChips } from '@/components/rides/chips/RideChips';
import { RideState } from '@/screens/rides/RideState';
import { useTranslation } from '@/i18n/useTranslation';

interface RideSmallInfosProps extends Omit<BoxProps, 'children'> {
  ride: Ride;
  offer?: Offer;
  displayState?: boolean;
}

/** The reference of a ride and its chips. */
export function RideSmallInfos({ ride, offer, displayState = true, ...props }: RideSmallInfosProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.smallInfos' });
  return (
    <Box
      flexDirection="row"
      flexWrap="wrap"
      alignItems="center"
      alignContent="center"
      gap="s"
      // Keep the same height without chips.
      minHeight={CHIP_MIN_HEIGHT}
      {...props}
    >
      <Text variant="bodySmall" color="highlighted">
        {t('reference', { rideId: ride.id })}
      </Text>
      {ride.environment !== 'relocation' && (
        <Chip size="small">{t('objects', { count: ride.ride_objects_attributes?.length ?? 0 })}</Chip>
      )}
      <RideChips
        // Remount when the day changes: the chip "urgent" depends on it.
        key={useToday()}
        ride={ride}
        variant="full"
        size="small"
        excludedChips={['format']}
        chipProps={(name) => ({ color: name === 'urgent' ? 'amber' : 'default', marginLeft: 'none' })}
      />
      {displayState && <RideState ride={ride} offer={offer} />}
    </Box>
  );
}
