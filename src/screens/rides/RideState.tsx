import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';
import { Chip, type ChipProps } from '@/components/chips/Chip';
import { SmallRideStatusIndicator, StatusSize } from './SmallRideStatusIndicator';
import { useRideStateKey } from './states/useRideStateKey';

interface RideStateProps extends Omit<ChipProps, 'children'> {
  ride: Ride;
  offer?: Offer;
}

export function RideState({ ride, offer, ...props }: RideStateProps) {
  if (!useRideStateKey(ride, offer?.state)) return null;
  return (
    <Chip {...props}>
      <SmallRideStatusIndicator ride={ride} offerState={offer?.state} statusSize={StatusSize.Small} />
    </Chip>
  );
}
