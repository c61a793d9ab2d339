import type { RouteOf } from '@/app/routes';
import { EditRideButton } from '@/components/navigation/EditRideButton';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { useTranslation } from '@/i18n/useTranslation';

interface NoProposalProps {
  rideId: number;
  tab: RouteOf<'RideProposalsAndMatchingRoutes'>['params']['initialTab'];
}

/** The text of an empty list, with a button to edit the ride. */
export function NoProposal({ rideId, tab }: NoProposalProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'proposalsAndMatchingRoutes.noResult.content' });
  return (
    <Box padding="l" gap="m">
      <Text textAlign="center" color="highlighted">
        {t(tab)}
      </Text>
      <EditRideButton rideId={rideId} />
    </Box>
  );
}
