import { transformPriceToFormattedPrice } from '@/api/money';
import type { Message } from '@/api/records/message';
import type { OfferProposal } from '@/api/records/offerProposal';
import { Avatar, AVATAR_DEFAULT_SIZE } from '@/components/avatars/Avatar';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { CARD_COLORS, type CardColor } from '@/components/cards/cardColors';
import { Text } from '@/components/primitives/Text';
import { createThemedStyles } from '@/components/theme/createThemedStyles';
import { getLineHeight } from '@/components/theme/fonts';
import { useTheme } from '@/components/theme/useTheme';
import { keepPunctuation } from '@/i18n/keepPunctuation';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavigation } from '@react-navigation/native';
import { memo, type ReactNode } from 'react';
import { Text as PlatformText, Pressable, View } from 'react-native';
import type { ConversationRow } from './buildConversationRows';
import { isEmojiOnly, isSeen } from './messageRules';
import { useRows } from './RowsContext';
import { SystemMessage } from './SystemMessage';

const EMOJI_SIZE = 32;
const EMOJI = { fontSize: EMOJI_SIZE, lineHeight: getLineHeight(EMOJI_SIZE) };

/** Memoised: a refetch keeps the records that have not changed, so their rows need not render again. */
export const ConversationListItem = memo(
  function ConversationListItem({ row }: { row: ConversationRow }) {
    if (row.type === 'date') return <DateRow date={row.item} />;
    if (row.type === 'offerProposal') return <ProposalRow rowKey={row.key} offerProposal={row.item} />;
    if (row.item.is_system) return <SystemMessage message={row.item} />;
    return <MessageRow rowKey={row.key} message={row.item} />;
  },
  (previous, next) => previous.row.key === next.row.key && previous.row.item === next.row.item,
);

function DateRow({ date }: { date: Date }) {
  const { t } = useTranslation('conversations', { keyPrefix: 'conversation.content.sections.sectionTime' });
  const isThisYear = date.getFullYear() >= new Date().getFullYear();
  return (
    <Text variant="bodySmall" color="highlighted" textAlign="center" marginTop="m">
      {t(isThisYear ? 'sameYear' : 'previousYears', { date })}
    </Text>
  );
}

function MessageRow({ rowKey, message }: { rowKey: string; message: Message }) {
  const styles = useStyles();
  const { currentUserId, isSelectable } = useRows();
  return (
    <Bubble rowKey={rowKey} item={message} isMine={message.author.id === currentUserId}>
      <PlatformText selectable={isSelectable} style={[styles.message, isEmojiOnly(message.message) && EMOJI]}>
        {keepPunctuation(message.message)}
      </PlatformText>
    </Bubble>
  );
}

function getOfferProposalCardColor(state: OfferProposal['state']): CardColor {
  return state === 'accepted' ? 'success' : 'default';
}

function ProposalRow({ rowKey, offerProposal }: { rowKey: string; offerProposal: OfferProposal }) {
  const { t } = useTranslation('conversations', { keyPrefix: 'conversation.commons' });
  const { currentUserId, isRideOwner, isOfferOver } = useRows();
  const { price, rider_price: riderPrice } = offerProposal;
  const state = isOfferOver ? 'cancelled' : offerProposal.state;
  const color = getOfferProposalCardColor(state);
  const look = {
    customColor: CARD_COLORS[color].contained.foreground,
    textDecorationLine: state === 'rejected' || state === 'cancelled' ? 'line-through' : undefined,
  } as const;

  return (
    <Bubble
      rowKey={rowKey}
      item={offerProposal}
      isMine={offerProposal.owner_id === currentUserId}
      color={color}
    >
      <Text fontFamily="bold" {...look}>
        {`${transformPriceToFormattedPrice(isRideOwner ? price : riderPrice)} €`}
      </Text>
      {isRideOwner && (
        <Text marginTop="s" {...look}>
          {t('riderPricePart', { riderPrice: transformPriceToFormattedPrice(riderPrice) })}
        </Text>
      )}
    </Bubble>
  );
}

interface BubbleProps {
  rowKey: string;
  item: Message | OfferProposal;
  isMine: boolean;
  color?: CardColor;
  children: ReactNode;
}

/** The frame of a message or price: the user's own on the right, the other party's on the left with their picture. */
function Bubble({ rowKey, item, isMine, color = 'default', children }: BubbleProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  const { touchedKey, setTouchedKey } = useRows();
  const background = { backgroundColor: colors[CARD_COLORS[color].contained.background] };

  return (
    <View style={[styles.row, isMine ? styles.myRow : styles.theirRow]}>
      <View style={styles.line}>
        {!isMine && <OtherParty />}
        {/* The Tab key skips messages: there may be hundreds between the header and the message field. */}
        <Pressable
          focusable={false}
          style={[styles.bubble, isMine ? [styles.mine, background] : styles.theirs]}
          onPress={() => setTouchedKey(rowKey)}
        >
          {children}
        </Pressable>
      </View>
      {touchedKey === rowKey && <ReadIndicator item={item} isMine={isMine} />}
    </View>
  );
}

function OtherParty() {
  const styles = useStyles();
  const navigation = useNavigation();
  const { otherParty: user } = useRows();
  if (!user) return <View style={styles.avatar} />;
  return (
    <PressableHighlight
      aria-label={user.nickname}
      focusable={false}
      style={styles.avatar}
      onPress={() => navigation.navigate('PublicUserProfile', { userId: user.id })}
    >
      <Avatar avatarKey={user.avatar_key} role={user.role} />
    </PressableHighlight>
  );
}

/** Text below the row that was pressed last: when its message was sent, and whether it was read. */
function ReadIndicator({ item, isMine }: Pick<BubbleProps, 'item' | 'isMine'>) {
  const { t } = useTranslation('conversations', { keyPrefix: 'conversation.content.sections.message' });
  const styles = useStyles();
  const { currentUserId } = useRows();
  const date = new Date(item.created_at);
  const seen = isMine && isSeen(item, currentUserId) ? ` - ${t('seen')}` : '';
  return (
    <Text
      variant="bodySmall"
      color="highlighted"
      marginVertical="s"
      style={isMine ? styles.myTime : styles.theirTime}
    >
      {t(isMine ? 'sentAt' : 'receivedAt', { date }) + seen}
    </Text>
  );
}

const useStyles = createThemedStyles(({ colors, spacing, borderRadii, textVariants }) => ({
  message: { ...textVariants.defaults, color: colors.textHighlighted },
  row: { marginTop: spacing.m, marginHorizontal: spacing.m },
  myRow: { paddingLeft: spacing.xl, alignItems: 'flex-end' },
  theirRow: { paddingRight: spacing.xl, alignItems: 'flex-start' },
  line: { flexDirection: 'row', alignItems: 'flex-end', maxWidth: '100%' },
  avatar: { width: AVATAR_DEFAULT_SIZE, marginRight: spacing.s },
  bubble: { flexShrink: 1, padding: spacing.s, borderRadius: borderRadii.s },
  mine: { borderBottomRightRadius: borderRadii.xxs },
  theirs: {
    borderWidth: 1,
    borderColor: colors.conversationMessageOrProposalRecipientBorder,
    borderBottomLeftRadius: borderRadii.xxs,
  },
  myTime: { textAlign: 'right' },
  theirTime: { marginLeft: AVATAR_DEFAULT_SIZE + spacing.s },
}));
