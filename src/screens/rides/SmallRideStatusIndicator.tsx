import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';
import { useTranslation } from '@/i18n/useTranslation';
import { memo } from 'react';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { STATUS_INDICATOR_COLORS } from './states/rideStatuses';
import { useRideStateKey } from './states/useRideStateKey';

const BUBBLE_DIMENSION = 12;

export const StatusSize = { Default: 0, Small: 1 } as const;
export type StatusSize = (typeof StatusSize)[keyof typeof StatusSize];

interface SmallRideStatusIndicatorProps extends Omit<BoxProps, 'children'> {
  ride: Ride;
  offerState?: Offer['state'];
  statusSize?: StatusSize;
}

function StatusIndicator({ ride, offerState, statusSize, ...props }: SmallRideStatusIndicatorProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'commons.states' });
  const key = useRideStateKey(ride, offerState);
  if (!key) return null;

  return (
    <Box flexDirection="row" alignItems="center" {...props}>
      <Box
        width={BUBBLE_DIMENSION}
        height={BUBBLE_DIMENSION}
        marginRight="s"
        backgroundColor={STATUS_INDICATOR_COLORS[key]}
        style={{ borderRadius: BUBBLE_DIMENSION / 2 }}
      />
      <Text variant={statusSize === StatusSize.Small ? 'bodySmall' : undefined} color="highlighted">
        {t(key)}
      </Text>
    </Box>
  );
}

/**
 * The state of a ride, as the current user sees it: a coloured dot and a word or two. Memoised, because a refetched list
 * keeps the records that have not changed.
 */
export const SmallRideStatusIndicator = memo(StatusIndicator);
