import { apiClient } from '@/api/apiClient';
import { getErrorFromResponse } from '@/api/getErrorFromResponse';
import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';
import type { RideMatchingRoutes } from '@/api/records/route';
import { ActionButton } from '@/components/actions/ActionButton';
import { ActionError } from '@/components/actions/ActionError';
import { Avatar } from '@/components/avatars/Avatar';
import { Loading } from '@/components/buttons/Loading';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { useMultilineTextFieldHeight } from '@/components/fields/useMultilineTextFieldHeight';
import { FastList } from '@/components/lists/FastList';
import { useListRefresh } from '@/components/lists/useListRefresh';
import { useGoToConversation } from '@/components/navigation/GoToConversationButton';
import { FailedRead } from '@/components/page/FailedRead';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useBottomModal } from '@/components/sheets/useBottomModal';
import { useTheme } from '@/components/theme/useTheme';
import { Analytics, AnalyticsEventType } from '@/core/analytics';
import { ControlledTextField } from '@/forms/fields/ControlledTextField';
import { textSchema } from '@/forms/schemas/rules';
import { useFormAction } from '@/forms/useFormAction';
import { useKeptForm } from '@/forms/useKeptForm';
import type { Translate } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { invalidate } from '@/queries/invalidate';
import { QUERIES_INVALIDATORS } from '@/queries/invalidators';
import { USE_INFINITE_RIDE_CONVERSATIONS_QUERY_KEY } from '@/queries/paged/useInfiniteRideConversations';
import { useRideMatchingRoutes } from '@/queries/useRideMatchingRoutes';
import { zodResolver } from '@hookform/resolvers/zod';
import { useRef } from 'react';
import { FormProvider } from 'react-hook-form';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { z } from 'zod';
import { NoProposal } from './NoProposal';

type MatchingRouteUser = RideMatchingRoutes['users'][number];

interface MatchingRouteUserProps {
  ride: Ride;
  matchingRouteUser: MatchingRouteUser;
}

/** Carriers who travel the ride's way, for its owner to write to. */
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

const MESSAGE_LINES = 4;
const MESSAGE_SCHEMA = z.object({ message: textSchema });
type MessageValues = z.input<typeof MESSAGE_SCHEMA>;
type SentMessage = z.output<typeof MESSAGE_SCHEMA>;

function SendMessageToMatchingRouteUserForm({ ride, matchingRouteUser }: MatchingRouteUserProps) {
  const { t } = useTranslation('rides', {
    keyPrefix: 'proposalsAndMatchingRoutes.matchingRouteUserItem.sendMessageToMatchingRouteUserModal',
  });
  const { t: tCommons } = useTranslation();
  const { dismiss } = useBottomModal();
  const goToConversation = useGoToConversation();
  const height = useMultilineTextFieldHeight(MESSAGE_LINES);
  const name = `message ${ride.id} ${matchingRouteUser.rider.id}`;
  const { form, forget } = useKeptForm<MessageValues, SentMessage>(name, {
    defaultValues: { message: '' },
    resolver: zodResolver(MESSAGE_SCHEMA),
  });
  const send = useFormAction({
    form,
    action: ({ message }) =>
      sendMessageToMatchingRouteUser({ ride, matchingRouteUser, message, t: tCommons }),
    onDone: ({ ride_id: rideId, conversation_id: conversationId }) => {
      forget();
      void Analytics.logEvent(AnalyticsEventType.OfferNew, {
        userRole: 'sender',
        action: 'discuss',
        currentScreen: 'RideProposalsAndMatchingRoutesScreen',
      });
      void QUERIES_INVALIDATORS.conversations.invalidateConversations();
      void invalidate(USE_INFINITE_RIDE_CONVERSATIONS_QUERY_KEY, { rideId });
      dismiss(() => goToConversation({ rideId, conversationId }));
    },
  });

  return (
    <FormProvider {...form}>
      <ModalTitle>{t('title', { nickName: matchingRouteUser.rider.nickname })}</ModalTitle>
      <ControlledTextField
        controllerName="message"
        label={t('form.fields.message.label')}
        marginVertical="m"
        textFieldProps={{ textInputProps: { isInBottomModal: true, multiline: true, height } }}
      />
      <ActionError action={send} marginBottom="m" />
      <Box flexDirection="row" gap="s">
        <DismissBottomModalButton flex={1}>{tCommons('cancel')}</DismissBottomModalButton>
        <ActionButton flex={1} variant="contained" action={send}>
          {t('form.actions.send')}
        </ActionButton>
      </Box>
    </FormProvider>
  );
}

const ALREADY_CONTACTED_STATUS = 422;

export async function sendMessageToMatchingRouteUser({
  ride,
  matchingRouteUser: { rider, routes },
  message,
  t,
}: MatchingRouteUserProps & { message: string; t: Translate }): Promise<Offer> {
  const response = await apiClient.endpoints.rides.createRideOffer({
    rideId: ride.id,
    userId: rider.id,
    routeId: routes[0]?.id,
    price: ride.price,
    message,
  });
  if (response.ok) return response.data;
  if (response.status !== ALREADY_CONTACTED_STATUS) throw getErrorFromResponse(response, t);
  throw new Error(
    t(
      'proposalsAndMatchingRoutes.matchingRouteUserItem.sendMessageToMatchingRouteUserModal.form.errors.alreadyContactedUser',
      { ns: 'rides' },
    ),
  );
}
