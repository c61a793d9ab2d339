import type { RouteOf, StackNavigation } from '@/app/routes';
import type { Ride } from '@/api/records/ride';
import { PagedList } from '@/components/lists/PagedList';
import { FiltersList } from '@/components/lists/FiltersList';
import { CONTENT_WIDTH } from '@/components/page/contentWidth';
import { FadeBelow } from '@/components/page/EdgeFade';
import { ScreenHeader } from '@/components/page/ScreenHeader';
import { ScreenHeaderTitle } from '@/components/page/ScreenHeaderTitle';
import { useFetchStateElements } from '@/components/page/useFetchStateElements';
import { Box } from '@/components/primitives/Box';
import { useTheme } from '@/components/theme/useTheme';
import { useTranslation } from '@/i18n/useTranslation';
import { useRideOrListed } from '@/queries/getListedRide';
import {
  flattenInfiniteRideConversations,
  useInfiniteRideConversations,
} from '@/queries/paged/useInfiniteRideConversations';
import { useRideMatchingRoutes } from '@/queries/useRideMatchingRoutes';
import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MatchingRoutesList } from './MatchingRoutesList';
import { NoProposal } from './NoProposal';
import { RideProposalItem } from './RideProposalItem';

/** For the owner, two lists: carriers who have made an offer, and carriers with a matching alert. */
export function RideProposalsAndMatchingRoutesScreen() {
  const { rideId, initialTab } = useRoute<RouteOf<'RideProposalsAndMatchingRoutes'>>().params;
  const navigation = useNavigation<StackNavigation>();
  const { ride, query } = useRideOrListed(rideId);
  const fetchState = useFetchStateElements(query);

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
      {ride ? <ProposalsOrMatchingRoutes key={`${rideId} ${initialTab}`} ride={ride} /> : fetchState}
    </Box>
  );
}

function ProposalsOrMatchingRoutes({ ride }: { ride: Ride }) {
  const { t } = useTranslation('rides', { keyPrefix: 'proposalsAndMatchingRoutes.tabs' });
  const { initialTab } = useRoute<RouteOf<'RideProposalsAndMatchingRoutes'>>().params;
  const [tab, setTab] = useState<string>(initialTab);
  const { data: proposals } = useInfiniteRideConversations({ rideId: ride.id });
  const { data: matchingRoutes } = useRideMatchingRoutes({ rideId: ride.id });

  return (
    <>
      <Box paddingVertical="s" style={CONTENT_WIDTH}>
        <FiltersList
          filters={{
            proposals: { label: t('proposals'), count: proposals?.pages[0]?.total_count },
            matchingRoutes: { label: t('matchingRoutes'), count: matchingRoutes?.total_count },
          }}
          selectedFilter={tab}
          onChange={setTab}
        />
      </Box>
      <FadeBelow />
      {tab === 'matchingRoutes' ? <MatchingRoutesList ride={ride} /> : <ProposalsList ride={ride} />}
    </>
  );
}

function ProposalsList({ ride }: { ride: Ride }) {
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return (
    <PagedList
      query={useInfiniteRideConversations({ rideId: ride.id })}
      items="conversations"
      flatten={flattenInfiniteRideConversations}
      renderItem={({ item }) => (
        <Box paddingHorizontal="sToM" marginBottom="s">
          <RideProposalItem conversation={item} />
        </Box>
      )}
      ListEmptyComponent={<NoProposal rideId={ride.id} tab="proposals" />}
      contentContainerStyle={{ paddingTop: spacing.m, paddingBottom: bottom + spacing.m }}
    />
  );
}
