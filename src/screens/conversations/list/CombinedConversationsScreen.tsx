import type { RouteOf, TabRoutes } from '@/app/routes';
import { Loading } from '@/components/buttons/Loading';
import { FailedRead } from '@/components/page/FailedRead';
import { Box } from '@/components/primitives/Box';
import { useTheme } from '@/components/theme/useTheme';
import { useInfiniteConversations } from '@/queries/paged/useInfiniteConversations';
import { type NavigationProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Conversation } from '../Conversation';
import { NoConversation, SearchableConversations } from './SearchableConversations';
import type { SelectedConversation } from './SelectionContext';

/** On tablets, the list of conversations with the selected one beside it. */
export function CombinedConversationsScreen() {
  const { top } = useSafeAreaInsets();
  const { spacing } = useTheme();
  const navigation = useNavigation<NavigationProp<TabRoutes, 'CombinedConversations'>>();
  const { params } = useRoute<RouteOf<'CombinedConversations'>>();
  const { data, error, refetch } = useInfiniteConversations();
  const firstConversation = data?.pages[0]?.conversations[0];
  const [selection, setSelection] = useState<SelectedConversation>();

  // A link to this tab selects its conversation. Refetches of the list leave the selection alone.
  const [openedParams, setOpenedParams] = useState<typeof params>();
  if (params !== openedParams) {
    setOpenedParams(params);
    const { rideId, conversationId } = params ?? {};
    if (rideId && conversationId) setSelection({ rideId, conversationId });
  } else if (!selection && firstConversation) {
    setSelection({ rideId: firstConversation.ride.id, conversationId: firstConversation.id });
  }

  // Keep the selected conversation in the parameters of this screen: if the window becomes as narrow as a phone, the
  // app opens the conversation on a screen of its own.
  const { rideId, conversationId } = selection ?? {};
  const noteSelection = useEffectEvent(() => {
    if (conversationId && conversationId !== params?.conversationId)
      navigation.setParams({ rideId, conversationId });
  });
  useEffect(() => noteSelection(), [rideId, conversationId]);

  const closeDeleted = async (conversationIds: number[]) => {
    // Refetch before the next conversation is selected: the cached list still has the deleted one.
    await refetch();
    setSelection((current) =>
      current && conversationIds.includes(current.conversationId) ? undefined : current,
    );
  };

  if (!selection)
    return (
      <Box flex={1} justifyContent="center" backgroundColor="background">
        {data && <NoConversation />}
        {!data && (error ? <FailedRead error={error} refetch={refetch} padding="m" /> : <Loading />)}
      </Box>
    );
  return (
    <Box flex={1} flexDirection="row">
      <Box
        width="40%"
        maxWidth={325}
        backgroundColor="background"
        style={{ paddingTop: Math.max(top, spacing.m) }}
      >
        <SearchableConversations
          onConversationPress={({ id, ride }) => setSelection({ conversationId: id, rideId: ride.id })}
          onDeleted={closeDeleted}
        />
      </Box>
      <Box flex={1} backgroundColor="tonedDownedBackground">
        <Conversation
          key={selection.conversationId}
          ground="tonedDownedBackground"
          {...selection}
          initialMessage={
            params?.conversationId === selection.conversationId ? params.initialMessage : undefined
          }
        />
      </Box>
    </Box>
  );
}
