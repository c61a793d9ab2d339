import { CONTENT_WIDTH } from '@/components/page/contentWidth';
import { useTheme } from '@/components/theme/useTheme';
import { OFFER_PHASES } from '@/screens/rides/relation/offerPhases';
import { useCurrentUserId } from '@/session/useCurrentUser';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { FlatList, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useConversationContext } from '../ConversationContext';
import { ConversationFooter } from '../footer/ConversationFooter';
import { findArrived, useUnsent } from '../outbox';
import { buildConversationRows, buildUnsentRows, type ConversationRow } from './buildConversationRows';
import { ConversationListHeader } from './ConversationListHeader';
import { ConversationListItem } from './ConversationListItem';
import { RowsContext } from './RowsContext';

/** In points: whoever is so near the newest message is at the end. */
const END_MARGIN = 10;

/** Each time that rows come or go, all that are there are gone through: few at once, and seldom. */
const AHEAD = { windowSize: 7, maxToRenderPerBatch: 40, updateCellsBatchingPeriod: 150 };

const HOLDS_PLACE = { minIndexForVisible: 0 };

/**
 * The messages and proposals of the conversation. The list is upside down, and each row in it once more: it begins at
 * the newest message, which the keyboard then lifts, and older ones come in where nothing on screen has to move.
 */
export function ConversationList() {
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const [touchedKey, setTouchedKey] = useState<string>();
  const { conversation, offer, offerProposals, canSendMessage, currentUserRelationToRide } =
    useConversationContext();

  const rows = buildConversationRows({ messages: conversation?.messages, offerProposals });

  const list = useRef<FlatList>(null);
  const [isAtEnd, setIsAtEnd] = useState(true);
  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setIsAtEnd(nativeEvent.contentOffset.y <= END_MARGIN);
  const returnToEnd = useEffectEvent(() => {
    if (!isAtEnd) list.current?.scrollToOffset({ offset: 0, animated: false });
  });
  // Whoever writes wants to see it.
  const lastWritten = useUnsent(conversation?.id, (unsent) => unsent.messages.at(-1)?.id);
  useEffect(() => {
    if (lastWritten) returnToEnd();
  }, [lastWritten]);

  return (
    <RowsContext
      value={{
        currentUserId: useCurrentUserId(),
        otherParty: conversation?.receivers[0],
        isRideOwner: currentUserRelationToRide === 'owner',
        isOfferOver: offer !== undefined && OFFER_PHASES[offer.state] === 'over',
        touchedKey,
        setTouchedKey,
      }}
    >
      <FlatList
        ref={list}
        testID="conversation"
        inverted
        data={rows}
        keyExtractor={getKey}
        renderItem={renderRow}
        ListHeaderComponent={
          <>
            <UnsentMessages rows={rows} />
            <ConversationFooter />
          </>
        }
        ListFooterComponent={<ConversationListHeader />}
        // What the conversation is about stands at the top, however few the messages.
        ListFooterComponentStyle={{ flexGrow: 1 }}
        contentContainerStyle={[
          CONTENT_WIDTH,
          // The composer takes care of the home indicator where there is one.
          { flexGrow: 1, paddingTop: spacing.m + (canSendMessage ? 0 : bottom) },
        ]}
        initialNumToRender={15}
        {...AHEAD}
        maintainVisibleContentPosition={isAtEnd ? undefined : HOLDS_PLACE}
        onScroll={handleScroll}
        keyboardDismissMode="interactive"
        keyboardShouldPersistTaps="handled"
      />
    </RowsContext>
  );
}

/**
 * Beside the list's own rows, which stay as they are: a message is on the screen with the press, however many there
 * are.
 */
function UnsentMessages({ rows }: { rows: readonly ConversationRow[] }) {
  const { conversation } = useConversationContext();
  // Not the draft, which changes with each letter.
  const messages = useUnsent(conversation?.id, (unsent) => unsent.messages);
  const sentAfter = useUnsent(conversation?.id, (unsent) => unsent.sentAfter);
  const [sent] = messages;
  const hasCopy = sent && !findArrived(conversation?.messages, sent, sentAfter).rest;
  return buildUnsentRows(hasCopy ? messages.slice(1) : messages, rows).map((row) => (
    <ConversationListItem key={row.key} row={row} />
  ));
}

const getKey = ({ key }: ConversationRow) => key;
const renderRow = ({ item }: { item: ConversationRow }) => <ConversationListItem row={item} />;
