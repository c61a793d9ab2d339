import { CONTENT_WIDTH } from '@/components/page/contentWidth';
import { useTheme } from '@/components/theme/useTheme';
import { useEffect, useRef, useState } from 'react';
import { FlatList, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useConversationContext } from '../ConversationContext';
import { ConversationFooter } from '../footer/ConversationFooter';
import { findCopy, useUnsent } from '../outbox';
import { buildConversationRows, type ConversationRow } from './buildConversationRows';
import { ConversationListHeader } from './ConversationListHeader';
import { ConversationListItem } from './ConversationListItem';
import { TouchedMessageProvider } from './TouchedMessageContext';

/** In points: whoever is so near the newest message is at the end. */
const END_MARGIN = 10;

const HOLDS_PLACE = { minIndexForVisible: 0 };

/**
 * The messages and proposals of the conversation. The list is upside down, and each row in it once more: it begins at
 * the newest message, which the keyboard then lifts, and older ones come in where nothing on screen has to move.
 */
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

  const list = useRef<FlatList>(null);
  const [isAtEnd, setIsAtEnd] = useState(true);
  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setIsAtEnd(nativeEvent.contentOffset.y <= END_MARGIN);
  // Whoever writes wants to see it.
  const lastWritten = unsent.messages.at(-1)?.id;
  useEffect(() => {
    if (lastWritten) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [lastWritten]);

  return (
    <TouchedMessageProvider>
      <FlatList
        ref={list}
        inverted
        data={rows}
        keyExtractor={getKey}
        renderItem={renderRow}
        ListHeaderComponent={<ConversationFooter />}
        ListFooterComponent={<ConversationListHeader />}
        // What the conversation is about stands at the top, however few the messages.
        ListFooterComponentStyle={{ flexGrow: 1 }}
        contentContainerStyle={[
          CONTENT_WIDTH,
          // The composer takes care of the home indicator where there is one.
          { flexGrow: 1, paddingTop: spacing.m + (canSendMessage ? 0 : bottom) },
        ]}
        initialNumToRender={15}
        windowSize={11}
        maintainVisibleContentPosition={isAtEnd ? undefined : HOLDS_PLACE}
        onScroll={handleScroll}
        keyboardDismissMode="interactive"
        keyboardShouldPersistTaps="handled"
      />
    </TouchedMessageProvider>
  );
}

const getKey = ({ key }: ConversationRow) => key;
const renderRow = ({ item }: { item: ConversationRow }) => <ConversationListItem row={item} />;
