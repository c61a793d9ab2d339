import { Chip, type ChipProps } from '@/components/chips/Chip';
import { getChipContentColor } from '@/components/chips/chipColors';
import { Box } from '@/components/primitives/Box';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import ProIcon from '@assets/icons/briefcase.svg';
import InstantBookingIcon from '@assets/icons/instant-booking.svg';
import { GalleryScreen } from './GalleryScreen';
import { CHIP_COLORS } from './options';
import { RideStateChips } from './RideStateChips';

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
