import type { Ride } from '@/api/records/ride';
import { Avatar } from '@/components/avatars/Avatar';
import { Loading } from '@/components/buttons/Loading';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { FastList } from '@/components/lists/FastList';
import { useListRefresh } from '@/components/lists/useListRefresh';
import { FailedRead } from '@/components/page/FailedRead';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useTheme } from '@/components/theme/useTheme';
import { useTranslation } from '@/i18n/useTranslation';
import { useRideMatchingRoutes } from '@/queries/useRideMatchingRoutes';
import { useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NoProposal } from './NoProposal';
import {
  type MatchingRouteUserProps,
  SendMessageToMatchingRouteUserForm,
} from './SendMessageToMatchingRouteUserForm';

/** Carriers with an alert that matches the ride. The owner can write to them. */
export function MatchingRoutesList({ ride }: { ride: Ride }) {
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const query = useRideMatchingRoutes({ rideId: ride.id });
  const { data, error, refetch } = query;

  const getPlaceholder = () => {
    if (data) return <NoProposal rideId={ride.id} tab="matchingRoutes" />;
    return error ? <FailedRead error={error} refetch={refetch} padding="m" /> : <Loading />;
  };

  return (
    <FastList
      data={data?.users}
      keyExtractor={({ rider }) => String(rider.id)}
      renderItem={({ item }) => <MatchingRouteUserItem ride={ride} matchingRouteUser={item} />}
      ListEmptyComponent={getPlaceholder()}
      contentContainerStyle={{ paddingTop: spacing.m, paddingBottom: bottom + spacing.m }}
      {...useListRefresh(query)}
    />
  );
}

function MatchingRouteUserItem({ ride, matchingRouteUser }: MatchingRouteUserProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'completeRoles' });
  const { rider } = matchingRouteUser;
  const sheet = useRef<BottomModalHandle>(null);
  return (
    <>
      <PressableHighlight
        flexDirection="row"
        alignItems="center"
        gap="m"
        marginHorizontal="mToL"
        marginBottom="l"
        onPress={() => sheet.current?.present()}
      >
        <Avatar avatarKey={rider.avatar_key} role={rider.role} />
        <Box flex={1}>
          <Text variant="heading2" color="highlighted" numberOfLines={1}>
            {rider.nickname}
          </Text>
          <Text>{t.optional(rider.role)}</Text>
        </Box>
      </PressableHighlight>
      <BottomModal ref={sheet} name={`send-message-to-matching-route-user-${rider.id}-${ride.id}`}>
        <SendMessageToMatchingRouteUserForm ride={ride} matchingRouteUser={matchingRouteUser} />
      </BottomModal>
    </>
  );
}
