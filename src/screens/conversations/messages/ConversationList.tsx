import { CONTENT_WIDTH } from '@/components/page/contentWidth';
import { useTheme } from '@/components/theme/useTheme';
import { useIsKeyboardShown } from '@/platform/keyboard';
import { operatingSystem } from '@/platform/system';
import { OFFER_PHASES } from '@/screens/rides/states/offerPhases';
import { useCurrentUserId } from '@/session/useCurrentUser';
import { useEffect, useRef, useState } from 'react';
import { FlatList, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useConversationContext } from '../ConversationContext';
import { ConversationFooter } from '../footer/ConversationFooter';
import { findArrived, useUnsent } from '../outbox';
import { buildConversationRows, buildUnsentRows, type ConversationRow } from './buildConversationRows';
import { ConversationListHeader } from './ConversationListHeader';
import { ConversationListItem } from './ConversationListItem';
import { RowsContext } from './RowsContext';

/** The distance from the newest message, in points, within which the list counts as scrolled to its end. */
const END_MARGIN = 10;

/** `FlatList` goes through all rendered rows whenever it adds some: keep them few, and add many at a time. */
const AHEAD = { windowSize: 7, maxToRenderPerBatch: 40, updateCellsBatchingPeriod: 150 };

const HOLDS_PLACE = { minIndexForVisible: 0 };

/**
 * The messages and price proposals of the conversation. The list is inverted: it starts at the newest message, keeps
 * this one in sight when the keyboard opens, and adds older ones without moving what is on screen.
 */
export function ConversationList() {
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const [touchedKey, setTouchedKey] = useState<string>();
  const { conversation, offer, offerProposals, canSendMessage, currentUserRelationToRide } =
    useConversationContext();

  // On Android, a tap on a selectable text takes the focus from the message field.
  const isSelectable = !useIsKeyboardShown() || operatingSystem === 'ios';

  const rows = buildConversationRows({ messages: conversation?.messages, offerProposals });

  const list = useRef<FlatList>(null);
  const [isAtEnd, setIsAtEnd] = useState(true);
  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setIsAtEnd(nativeEvent.contentOffset.y <= END_MARGIN);
  // Scroll to the message that the user has just sent. The list must not hold its place in the render that adds the
  // message: Android scrolls first and restores the place afterwards.
  const lastWritten = useUnsent(conversation?.id, (unsent) => unsent.messages.at(-1)?.id);
  const [lastShown, setLastShown] = useState(lastWritten);
  if (lastWritten !== lastShown) {
    setLastShown(lastWritten);
    if (lastWritten) setIsAtEnd(true);
  }
  useEffect(() => {
    if (lastWritten) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [lastWritten]);

  return (
    <RowsContext
      value={{
        currentUserId: useCurrentUserId(),
        otherParty: conversation?.receivers?.[0],
        isRideOwner: currentUserRelationToRide === 'owner',
        isOfferOver: offer !== undefined && OFFER_PHASES[offer.state] === 'over',
        isSelectable,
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
        // Keep the ride's summary at the top of the screen when there are few messages.
        ListFooterComponentStyle={{ flexGrow: 1 }}
        contentContainerStyle={[
          CONTENT_WIDTH,
          // Add the safe area only without a message field, which has this padding itself.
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
 * Messages that are being sent. They render outside of the list's rows, which would take longer to update in a long
 * conversation.
 */
function UnsentMessages({ rows }: { rows: readonly ConversationRow[] }) {
  const { conversation } = useConversationContext();
  // Subscribe to the messages alone: the draft changes with each letter.
  const messages = useUnsent(conversation?.id, (unsent) => unsent.messages);
  const request = useUnsent(conversation?.id, (unsent) => unsent.request);
  // A message may show in the conversation before its answer arrives.
  const arrived = findArrived({ draft: '', messages, request }, conversation?.messages);
  return buildUnsentRows(arrived?.left.messages ?? messages, rows).map((row) => (
    <ConversationListItem key={row.key} row={row} />
  ));
}

const getKey = ({ key }: ConversationRow) => key;
const renderRow = ({ item }: { item: ConversationRow }) => <ConversationListItem row={item} />;
