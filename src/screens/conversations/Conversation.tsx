import { ScreenError } from '@/components/page/ScreenError';
import { useFetchStateElements } from '@/components/page/useFetchStateElements';
import type { ColorRole } from '@/components/theme/colors';
import { useIsTablet } from '@/components/theme/useIsTablet';
import { useTranslation } from '@/i18n/useTranslation';
import { KeyboardAvoidingView } from '@/platform/keyboard';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NewMessageField } from './composer/NewMessageField';
import { ConversationContext } from './ConversationContext';
import { ConversationHeader } from './header/ConversationHeader';
import { ConversationList } from './messages/ConversationList';
import { useConversationData } from './useConversationData';

interface ConversationProps {
  rideId: number;
  conversationId: number;
  /** Prefilled in the message field when the conversation opens. */
  initialMessage?: string;
  /** Background colour of the screen, into which messages fade above the message field. */
  ground?: ColorRole;
}

/** The messages between a ride's owner and one carrier, with the buttons to agree on a price and to book. */
export function Conversation({
  rideId,
  conversationId,
  initialMessage,
  ground = 'background',
}: ConversationProps) {
  const { bottom } = useSafeAreaInsets();
  // Leave out the safe area on tablets, where the tab bar below the conversation covers it.
  const bottomInset = useIsTablet() ? 0 : bottom;
  const { t } = useTranslation('conversations', { keyPrefix: 'conversation' });
  const { data, isShowable, ...fetchState } = useConversationData({ rideId, conversationId });
  const { conversation, ride, canSendMessage } = data;
  const placeholder = useFetchStateElements(fetchState) ?? <ScreenError message={t('doesNotExists')} />;

  return (
    <ConversationContext value={data}>
      {/* Let the open keyboard cover the inset below the message field, as it covers the safe area. */}
      <KeyboardAvoidingView style={{ flex: 1 }} keyboardVerticalOffset={-bottomInset}>
        <ConversationHeader conversation={conversation} ride={ride} backgroundColor={ground} />
        {isShowable ? <ConversationList /> : placeholder}
        {canSendMessage && (isShowable || fetchState.isLoading) && (
          <NewMessageField
            rideId={rideId}
            conversationId={conversationId}
            initialMessage={initialMessage}
            ground={ground}
            bottomInset={bottomInset}
          />
        )}
      </KeyboardAvoidingView>
    </ConversationContext>
  );
}
