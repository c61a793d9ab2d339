import { ACCESSIBILITY_NAMES } from '@/components/accessibilityNames';
import { AVATAR_DEFAULT_SIZE, Avatar } from '@/components/avatars/Avatar';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { NotificationBubble } from '@/components/lists/NotificationBubble';
import { EVEN_LINES, EVEN_LINES_STYLE } from '@/components/primitives/textStyles';
import { Skeleton } from '@/components/skeletons/Skeleton';
import { SkeletonContainer } from '@/components/skeletons/SkeletonContainer';
import { createThemedStyles } from '@/components/theme/createThemedStyles';
import { FontFamily } from '@/components/theme/fonts';
import { useTheme } from '@/components/theme/useTheme';
import { CheckboxMark } from '@/forms/choices/Checkbox';
import { useTranslation } from '@/i18n/useTranslation';
import type { ListedConversation } from '@/queries/paged/useInfiniteConversations';
import { isSameDay } from 'date-fns/isSameDay';
import { memo } from 'react';
import { Text, View } from 'react-native';
import { getUserDisplayName } from '../../profiles/getUserDisplayName';
import { getPreview } from './getPreview';
import { useRowSelection } from './SelectionContext';
import { SwipeableConversationContainer } from './SwipeableConversationContainer';

interface ConversationsListItemProps {
  conversation: ListedConversation;
  currentUserId?: number;
  onConversationPress: (conversation: ListedConversation) => void;
}

/** A row with the other party, the ride and the last message. Memoised, because a refetch keeps unchanged records. */
export const ConversationsListItem = memo(function ConversationsListItem({
  conversation,
  currentUserId,
  onConversationPress,
}: ConversationsListItemProps) {
  const { t } = useTranslation('conversations', { keyPrefix: 'searchableConversations.listItem' });
  const styles = useStyles();
  const { isSelecting, isSelected, toggle, begin } = useRowSelection(conversation);
  const { ride, receivers, offer_state: offerState } = conversation;
  const user = receivers?.find(({ id }) => id !== currentUserId);
  if (!user) return null;

  const hasNewMessage = conversation.actions_needed_or_unread_messages_count !== 0;
  const date = new Date(conversation.last_activity_at);
  const color = isSelected && styles.selected;

  return (
    // The list recycles its rows: the key resets the swipe when a row gets another conversation.
    <SwipeableConversationContainer key={conversation.id} conversation={conversation}>
      {(isAtRest) => (
        <PressableHighlight
          // In browsers the role decides the HTML element, so a new role needs a new key.
          key={String(isSelecting)}
          role={isSelecting ? 'checkbox' : 'button'}
          aria-checked={isSelecting ? isSelected : undefined}
          style={styles.row}
          onPress={() => {
            if (!isAtRest()) return;
            if (isSelecting) toggle();
            else onConversationPress(conversation);
          }}
          onLongPress={() => isAtRest() && begin()}
          longPressName={ACCESSIBILITY_NAMES.select}
        >
          <View style={styles.start}>
            {isSelecting ? (
              <CheckboxMark value={isSelected} />
            ) : (
              <>
                <Avatar avatarKey={user.avatar_key} role={user.role} />
                {hasNewMessage && <NotificationBubble side="left" aria-label={ACCESSIBILITY_NAMES.unread} />}
              </>
            )}
          </View>
          <View style={styles.texts}>
            <View style={styles.firstLine}>
              <Text numberOfLines={1} style={[styles.name, hasNewMessage && styles.new, color]}>
                {getUserDisplayName({ user, offerState })}
              </Text>
              <Text style={[styles.time, hasNewMessage && styles.new, color]}>
                {t(isSameDay(date, new Date()) ? 'lastActivityAt.sameDay' : 'lastActivityAt.differentDays', {
                  date,
                })}
              </Text>
            </View>
            <Text {...EVEN_LINES} style={styles.ride}>
              {t('title.label', {
                title: ride.title,
                fromAddress: ride.from_address,
                toAddress: ride.to_address,
              })}
            </Text>
            <View style={styles.preview}>
              <Text numberOfLines={1} style={styles.previewText}>
                {getPreview(conversation.messages)}
              </Text>
            </View>
          </View>
        </PressableHighlight>
      )}
    </SwipeableConversationContainer>
  );
});

const useStyles = createThemedStyles(({ colors, spacing, borderRadii, textVariants }) => {
  const { defaults, heading3, bodySmall } = textVariants;
  return {
    row: {
      flexDirection: 'row',
      paddingVertical: spacing.sToM,
      paddingHorizontal: spacing.sToM,
      backgroundColor: colors.background,
    },
    start: {
      width: AVATAR_DEFAULT_SIZE,
      height: AVATAR_DEFAULT_SIZE,
      alignItems: 'center',
      justifyContent: 'center',
      marginRight: spacing.m,
    },
    texts: { flex: 1 },
    firstLine: { flexDirection: 'row', alignItems: 'center' },
    name: { ...heading3, flex: 1, marginRight: spacing.s, color: colors.textHighlighted },
    time: { ...bodySmall, fontFamily: FontFamily.Medium, color: colors.textHighlighted },
    new: { fontFamily: FontFamily.Bold },
    selected: { color: colors.primary },
    ride: {
      ...bodySmall,
      ...EVEN_LINES_STYLE,
      fontFamily: defaults.fontFamily,
      marginTop: spacing.s,
      color: colors.textDefault,
    },
    preview: {
      marginTop: spacing.s,
      borderRadius: borderRadii.s,
      backgroundColor: colors.chipDefaultLightBase,
    },
    previewText: { ...bodySmall, fontFamily: defaults.fontFamily, color: colors.textHighlighted },
  };
});

/** The skeleton of a row while the list loads. */
export function ConversationsListItemSkeleton() {
  const { spacing, textVariants } = useTheme();
  const textStart = AVATAR_DEFAULT_SIZE + spacing.m;
  const rideTop = spacing.s + textVariants.heading3.lineHeight + spacing.s;
  const previewTop = rideTop + textVariants.bodySmall.lineHeight + spacing.s + spacing.xs;

  return (
    <View style={{ padding: spacing.sToM }}>
      <SkeletonContainer width="100%" height={previewTop + textVariants.bodySmall.lineHeight}>
        <Skeleton.Circle r={AVATAR_DEFAULT_SIZE / 2} />
        <Skeleton.Text variant="heading3" x={textStart} y={spacing.s} width="50%" />
        <Skeleton.Text x="85%" y={spacing.s} width="15%" />
        <Skeleton.Text x={textStart} y={rideTop} />
        <Skeleton.Text x={textStart} y={previewTop} />
      </SkeletonContainer>
    </View>
  );
}
