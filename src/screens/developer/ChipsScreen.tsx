import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';
import { Chip, type ChipProps } from '@/components/chips/Chip';
import { getChipContentColor } from '@/components/chips/chipColors';
import { Box } from '@/components/primitives/Box';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { RideState } from '@/screens/rides/RideState';
import { useCurrentUser } from '@/session/useCurrentUser';
import ProIcon from '@assets/icons/briefcase.svg';
import InstantBookingIcon from '@assets/icons/instant-booking.svg';
import { GalleryScreen } from './GalleryScreen';
import { CHIP_COLORS } from './options';

export function ChipsScreen() {
  return (
    <GalleryScreen title="Chips" scrolls={false}>
      <Box flexDirection="row" flexWrap="wrap">
        {CHIP_COLORS.map((color) => (
          <SpacedChip key={color} color={color}>
            Test Chip
          </SpacedChip>
        ))}
      </Box>
      <Box flexDirection="row" flexWrap="wrap">
        <SpacedChip size="small">3 objets</SpacedChip>
        <SpacedChip size="small" color="warning" startIcon={ProIcon}>
          Réservé aux pros
        </SpacedChip>
        <SpacedChip size="small" color="warning" startIcon={ProIcon}>
          Pros
        </SpacedChip>
        <SpacedChip color="warning">
          <SvgIcon icon={ProIcon} color={getChipContentColor({ color: 'warning' })} />
        </SpacedChip>
        <SpacedChip size="small" color="specificDeal" startIcon={InstantBookingIcon}>
          Résa instantanée
        </SpacedChip>
        <SpacedChip size="small" color="specificDeal" startIcon={InstantBookingIcon}>
          Pré-payée
        </SpacedChip>
        <SpacedChip color="specificDeal">
          <SvgIcon icon={InstantBookingIcon} color={getChipContentColor({ color: 'specificDeal' })} />
        </SpacedChip>
        <RideStateChips />
      </Box>
    </GalleryScreen>
  );
}

function SpacedChip(props: ChipProps) {
  return <Chip marginRight="s" marginBottom="s" {...props} />;
}

const STATES: { ride: Partial<Ride>; offer?: Partial<Offer> }[] = [
  { ride: { state: 'published' } },
  { ride: { state: 'in_progress', delivery_state: 'waiting_for_pick_up' } },
  { ride: { state: 'api_pending' } },
  { ride: { state: 'in_progress' }, offer: { state: 'pending_cancelled' } },
  { ride: { state: 'completed' } },
];

/** The chip reads only these fields of a ride, and expects the current user to be the owner. */
function RideStateChips() {
  const { currentUser } = useCurrentUser();
  return STATES.map(({ ride, offer }, index) => (
    <RideState
      key={index}
      ride={{ owner_id: currentUser?.id, ...ride } as Ride}
      offer={offer as Offer | undefined}
      marginRight="s"
      marginBottom="s"
    />
  ));
}
