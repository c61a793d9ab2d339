import { IllustratedError } from '@/components/buttons/IllustratedError';
import { useFetchStateElements } from '@/components/page/useFetchStateElements';
import { Box } from '@/components/primitives/Box';
import { useTranslation } from '@/i18n/useTranslation';
import { KeyboardAvoidingView } from '@/platform/keyboard';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NewMessageField } from './composer/NewMessageField';
import { ConversationContext, type ConversationData } from './ConversationContext';
import { ConversationHeader } from './header/ConversationHeader';
import { ConversationList } from './messages/ConversationList';
import { useConversationData } from './useConversationData';

interface ConversationProps {
  rideId: number;
  conversationId: number;
  /** Stands in the composer at the opening. */
  initialMessage?: string;
}

/** What a ride's owner and one carrier write to each other, and the deal that they make. */
export function Conversation({ rideId, conversationId, initialMessage }: ConversationProps) {
  const { bottom } = useSafeAreaInsets();
  const { data, ...fetchState } = useConversationData({ rideId, conversationId });
  const { conversation, ride, canSendMessage } = data;

  return (
    <ConversationContext value={data}>
      {/* The keyboard covers the home indicator, for which the composer leaves room. */}
      <KeyboardAvoidingView style={{ flex: 1 }} keyboardVerticalOffset={-bottom}>
        <ConversationHeader conversation={conversation} ride={ride} />
        <ConversationContent data={data} {...fetchState} />
        {canSendMessage && (
          <NewMessageField rideId={rideId} conversationId={conversationId} initialMessage={initialMessage} />
        )}
      </KeyboardAvoidingView>
    </ConversationContext>
  );
}

interface ConversationContentProps {
  data: ConversationData;
  isLoading: boolean;
  error: Error | null;
  refetch: () => unknown;
}

/** What is on screen outlives a lost connection. */
function ConversationContent({ data, ...state }: ConversationContentProps) {
  const { t } = useTranslation('conversations', { keyPrefix: 'conversation' });
  const fetchState = useFetchStateElements(state);

  const isComplete = data.ride && data.conversation && data.offer && data.offerProposals;
  if (isComplete && !state.isLoading) return <ConversationList />;
  return (
    fetchState ?? (
      <Box flex={1} justifyContent="center" padding="m">
        <IllustratedError message={t('doesNotExists')} />
      </Box>
    )
  );
}
