import { apiClient } from '@/api/apiClient';
import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';
import type { RideMatchingRoutes } from '@/api/records/route';
import { unwrap } from '@/api/unwrap';
import { ActionButton } from '@/components/actions/ActionButton';
import { ActionError } from '@/components/actions/ActionError';
import { sendOnce } from '@/api/sendOnce';
import { useMultilineTextFieldHeight } from '@/components/fields/useMultilineTextFieldHeight';
import { useGoToConversation } from '@/components/navigation/GoToConversationButton';
import { Box } from '@/components/primitives/Box';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import { useBottomModal } from '@/components/sheets/useBottomModal';
import { Analytics, AnalyticsEventType } from '@/core/analytics';
import { ControlledTextField } from '@/forms/fields/ControlledTextField';
import { textSchema } from '@/forms/schemas/rules';
import { useFormAction } from '@/forms/useFormAction';
import { useKeptForm } from '@/forms/useKeptForm';
import type { Translate } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { QUERIES_INVALIDATORS } from '@/queries/invalidators';
import { queryPaginatedRideConversations } from '@/queries/paged/useInfiniteRideConversations';
import { queryRideConversation } from '@/queries/useRideConversation';
import { zodResolver } from '@hookform/resolvers/zod';
import { useNavigation } from '@react-navigation/native';
import { FormProvider } from 'react-hook-form';
import { z } from 'zod';

export interface MatchingRouteUserProps {
  ride: Ride;
  matchingRouteUser: RideMatchingRoutes['users'][number];
}

const MESSAGE_LINES = 4;
const MESSAGE_SCHEMA = z.object({ message: textSchema });
type MessageValues = z.input<typeof MESSAGE_SCHEMA>;
type SentMessage = z.output<typeof MESSAGE_SCHEMA>;

/** The first message of a ride's owner to a carrier with a matching alert. */
export function SendMessageToMatchingRouteUserForm({ ride, matchingRouteUser }: MatchingRouteUserProps) {
  const { t } = useTranslation('rides', {
    keyPrefix: 'proposalsAndMatchingRoutes.matchingRouteUserItem.sendMessageToMatchingRouteUserModal',
  });
  const { t: tCommons } = useTranslation();
  const { dismiss } = useBottomModal();
  const navigation = useNavigation();
  const goToConversation = useGoToConversation();
  const height = useMultilineTextFieldHeight(MESSAGE_LINES);
  const { form, forget } = useKeptForm<MessageValues, SentMessage>({
    name: `message ${ride.id} ${matchingRouteUser.rider.id}`,
    values: { message: '' },
    keptFields: ['message'],
    resolver: zodResolver(MESSAGE_SCHEMA),
  });
  const send = useFormAction({
    form,
    action: ({ message }) =>
      sendMessageToMatchingRouteUser({ ride, matchingRouteUser, message, t: tCommons }),
    onDone: ({ result: { ride_id: rideId, conversation_id: conversationId } }) => {
      forget();
      void Analytics.logEvent(AnalyticsEventType.OfferNew, {
        userRole: 'sender',
        action: 'discuss',
        currentScreen: 'RideProposalsAndMatchingRoutesScreen',
      });
      QUERIES_INVALIDATORS.rides.invalidateRide({ rideId });
      // Do not navigate if the user has opened another screen since.
      dismiss(() => navigation.isFocused() && goToConversation({ rideId, conversationId }));
    },
  });

  return (
    <FormProvider {...form}>
      <ModalTitle>{t('title', { nickName: matchingRouteUser.rider.nickname })}</ModalTitle>
      <ControlledTextField<MessageValues>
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

async function sendMessageToMatchingRouteUser({
  ride,
  matchingRouteUser: { rider, routes },
  message,
  t,
}: MatchingRouteUserProps & { message: string; t: Translate }): Promise<
  Pick<Offer, 'ride_id' | 'conversation_id'>
> {
  const rideId = ride.id;
  return sendOnce({
    name: `first message ${rideId} ${rider.id}`,
    send: async () => {
      const response = await apiClient.endpoints.rides.createRideOffer({
        rideId,
        userId: rider.id,
        routeId: routes[0]?.id,
        price: ride.price,
        message,
      });
      return unwrap(response, t);
    },
    findResult: async () => {
      const { conversations } = await queryPaginatedRideConversations({ rideId, page: 1, t });
      const listed = conversations.find(({ receivers }) => receivers?.some(({ id }) => id === rider.id));
      if (!listed) return undefined;
      const { messages } = await queryRideConversation({ rideId, conversationId: listed.id, t });
      // Look for the message itself: the conversation may exist because the carrier has written first.
      const isThere = messages?.some((sent) => sent.message === message);
      return isThere ? { ride_id: rideId, conversation_id: listed.id } : undefined;
    },
  });
}
