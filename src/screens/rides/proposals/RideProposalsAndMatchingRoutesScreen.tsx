import type { RouteOf, StackNavigation } from '@/app/routes';
import type { Ride } from '@/api/records/ride';
import { PagedList } from '@/components/lists/PagedList';
import { EditRideButton } from '@/components/navigation/EditRideButton';
import { ScreenHeader } from '@/components/page/ScreenHeader';
import { ScreenHeaderTitle } from '@/components/page/ScreenHeaderTitle';
import { useFetchStateElements } from '@/components/page/useFetchStateElements';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { useTheme } from '@/components/theme/useTheme';
import { useTranslation } from '@/i18n/useTranslation';
import { useInfiniteRideConversations } from '@/queries/paged/useInfiniteRideConversations';
import { useRide } from '@/queries/useRide';
import { useNavigation, useRoute } from '@react-navigation/native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RideProposalItem } from './RideProposalItem';

/** All that carriers write to the owner of a ride. */
export function RideProposalsAndMatchingRoutesScreen() {
  const { rideId } = useRoute<RouteOf<'RideProposalsAndMatchingRoutes'>>().params;
  const navigation = useNavigation<StackNavigation>();
  const { data: ride, isLoading, error } = useRide({ rideId });
  const fetchState = useFetchStateElements({ isLoading, error: ride ? null : error });

  const goBack = () => {
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.replace('ConnectedBottomTab', { screen: 'UserRelatedRides', params: {} });
  };

  return (
    <Box flex={1} backgroundColor="background">
      <ScreenHeader
        showGoBackTouchable
        onGoBackTouchablePress={goBack}
        label={
          <ScreenHeaderTitle animated variant="heading2" numberOfLines={2}>
            {ride?.title}
          </ScreenHeaderTitle>
        }
      />
      {ride ? <ProposalsList ride={ride} /> : fetchState}
    </Box>
  );
}

function ProposalsList({ ride }: { ride: Ride }) {
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return (
    <PagedList
      query={useInfiniteRideConversations({ rideId: ride.id })}
      items="conversations"
      renderItem={({ item }) => (
        <Box paddingHorizontal="sToM" marginBottom="s">
          <RideProposalItem conversation={item} />
        </Box>
      )}
      ListEmptyComponent={<NoProposal rideId={ride.id} />}
      contentContainerStyle={{ paddingTop: spacing.m, paddingBottom: bottom + spacing.m }}
    />
  );
}

function NoProposal({ rideId }: { rideId: number }) {
  const { t } = useTranslation('rides', { keyPrefix: 'proposalsAndMatchingRoutes.noResult.content' });
  return (
    <Box padding="l" gap="m">
      <Text textAlign="center" color="highlighted">
        {t('proposals')}
      </Text>
      <EditRideButton rideId={rideId} />
    </Box>
  );
}
