import { FastList } from '@/components/lists/FastList';
import { useTheme } from '@/components/theme/useTheme';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useConversationContext } from '../ConversationContext';
import { ConversationFooter } from '../footer/ConversationFooter';
import { findCopy, useUnsent } from '../outbox';
import { buildConversationRows, type ConversationRow } from './buildConversationRows';
import { ConversationListHeader } from './ConversationListHeader';
import { ConversationListItem } from './ConversationListItem';
import { TouchedMessageProvider } from './TouchedMessageContext';

/** The messages and proposals of the conversation, newest at the end. */
export function ConversationList() {
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { conversation, offerProposals, canSendMessage } = useConversationContext();
  const messages = conversation?.messages;
  const unsent = useUnsent(conversation?.id, (state) => state);
  const rows = buildConversationRows({
    messages,
    offerProposals,
    unsentMessages: findCopy(messages, unsent) ? unsent.messages.slice(1) : unsent.messages,
  });

  return (
    <TouchedMessageProvider>
      <FastList
        opensAtEnd
        data={rows}
        keyExtractor={getKey}
        getItemType={getType}
        renderItem={renderRow}
        ListHeaderComponent={<ConversationListHeader />}
        ListFooterComponent={<ConversationFooter />}
        contentContainerStyle={{
          paddingTop: spacing.m,
          // The composer takes care of the home indicator where there is one.
          paddingBottom: spacing.m + (canSendMessage ? 0 : bottom),
        }}
      />
    </TouchedMessageProvider>
  );
}

const getKey = ({ key }: ConversationRow) => key;
const getType = ({ type }: ConversationRow) => type;
const renderRow = ({ item }: { item: ConversationRow }) => <ConversationListItem row={item} />;
