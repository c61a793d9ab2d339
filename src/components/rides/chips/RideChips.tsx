import type { Ride } from '@/api/records/ride';
import type { ReactNode } from 'react';
import type { ChipProps } from '../../chips/Chip';
import { needsHandling } from '../rules/handling';
import { isRideUrgent } from '../rules/urgency';
import { FormatChip } from './FormatChip';
import type { IconTextChipProps, RideChipVariant } from './IconTextChip';
import { ManHandlingChip } from './ManHandlingChip';
import { PrePaidChip } from './PrePaidChip';
import { UrgentChip } from './UrgentChip';

export type RideChipName = 'urgent' | 'manHandling' | 'prePaid' | 'format';

interface RideChipsProps extends Pick<ChipProps, 'color' | 'size'> {
  ride: Ride;
  variant?: RideChipVariant;
  excludedChips?: RideChipName[];
  /** Settings of single chips, stronger than those of all. */
  chipProps?: (
    name: RideChipName,
  ) => (Omit<IconTextChipProps, 'icon' | 'label' | 'children'> & { children?: ReactNode }) | undefined;
}

/** What is special about a ride, one chip each; the caller lays them out. */
export function RideChips({
  ride,
  variant = 'icon',
  excludedChips = [],
  chipProps,
  ...look
}: RideChipsProps) {
  // A colour that is not given must not take the place of a chip's own.
  const common = { marginLeft: 's', ...(look.color && { color: look.color }), size: look.size } as const;
  const isShown = (name: RideChipName) => !excludedChips.includes(name);

  return (
    <>
      {isShown('urgent') && isRideUrgent(ride) && (
        <UrgentChip variant={variant} {...common} {...chipProps?.('urgent')} />
      )}
      {isShown('manHandling') && needsHandling(ride) && (
        <ManHandlingChip variant={variant} {...common} {...chipProps?.('manHandling')} />
      )}
      {isShown('prePaid') && ride.is_automatic && (
        <PrePaidChip variant={variant} {...common} {...chipProps?.('prePaid')} />
      )}
      {isShown('format') && <FormatChip volume={ride.volume} {...common} {...chipProps?.('format')} />}
    </>
  );
}
