import { transformPriceToFormattedPrice } from '@/api/money';
import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';
import type { UserSummary } from '@/api/records/userSummary';
import { Avatar } from '@/components/avatars/Avatar';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { Chip } from '@/components/chips/Chip';
import { NotificationBubble } from '@/components/lists/NotificationBubble';
import { useGoToConversationHandlers } from '@/components/navigation/GoToConversationButton';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { Text } from '@/components/primitives/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { getUserDisplayName } from '@/screens/profiles/getUserDisplayName';
import { useGoToPublicUserProfileHandlers } from '@/screens/profiles/useGoToPublicUserProfileHandlers';
import { UserRating } from '@/screens/profiles/UserRating';
import ChatIcon from '@assets/icons/conversations.svg';

export const ContactInfosVariants = {
  Proposal: 'proposal',
  InProgress: 'inProgress',
  WithConversation: 'withConversation',
  WithoutConversation: 'withoutConversation',
} as const;
type ContactInfosVariant = (typeof ContactInfosVariants)[keyof typeof ContactInfosVariants];

const CONTACT_INFOS_AVATAR_DIMENSIONS = 36;
const CHAT_ICON_SIZE = 20;

/** The label on the price of an offer that was refused or withdrawn. */
const PROPOSAL_STICKER_DATA: Record<Offer['state'], 'rejected' | 'cancelled' | null> = {
  created: null,
  without_price: null,
  waiting_for_payment: null,
  accepted: null,
  pending_cancelled: null,
  completed: null,
  rejected: 'rejected',
  cancelled: 'cancelled',
};

interface ContactInfosProps extends Omit<BoxProps, 'children'> {
  user: UserSummary;
  variant?: ContactInfosVariant;
  showNotificationBubble?: boolean;
  /** The price that the carrier proposes, in cents. */
  price?: number;
  rideState?: Ride['state'];
  offerState?: Offer['state'];
  /** Whether the ride is prepaid, which hides the button to the conversation. */
  isAutomatic?: boolean;
  rideId?: number;
  conversationId?: number;
  /** Name of the partner that has published the ride, shown instead of the user's. */
  apiName?: string;
}

/** The card of the other party. A press opens their profile, or the conversation if the card shows a proposal. */
export function ContactInfos({
  user,
  variant = ContactInfosVariants.WithoutConversation,
  showNotificationBubble = false,
  price,
  rideState,
  offerState,
  isAutomatic = false,
  rideId,
  conversationId,
  apiName,
  ...props
}: ContactInfosProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'commons.contactInfos' });
  const { t: tCommons } = useTranslation();
  const profile = useGoToPublicUserProfileHandlers({ userId: user.id });
  const conversation = useGoToConversationHandlers({
    rideId: rideId ?? 0,
    conversationId: conversationId ?? 0,
  });

  const isProposal = variant === ContactInfosVariants.Proposal;
  const hasConversation = rideId !== undefined && conversationId !== undefined;
  const hasChatButton =
    hasConversation && !isAutomatic && variant !== ContactInfosVariants.WithoutConversation;
  const name = apiName || getUserDisplayName({ user, rideState, offerState }) || t('userNamePlaceholder');
  // Show phone numbers only during a delivery, which is certain once the offer has loaded.
  const phone = (variant === ContactInfosVariants.InProgress && offerState && user.phone) || undefined;
  // Keep the phone number on one line.
  const shownPhone = phone?.replaceAll(' ', '\u00A0');
  const role = tCommons.optional(`completeRoles.${user.role}`);
  const { onPress } = isProposal && hasConversation ? conversation : profile;

  const frame = isProposal
    ? ({ borderWidth: 1, borderColor: 'secondary' } as const)
    : ({ backgroundColor: 'contactInfosNotProposalBackground' } as const);

  return (
    <Box position="relative" width="100%" borderRadius="s" {...frame} {...props}>
      <PressableHighlight flexDirection="row" padding="sToM" onPress={onPress}>
        <Avatar
          avatarKey={user.avatar_key}
          role={user.role}
          width={CONTACT_INFOS_AVATAR_DIMENSIONS}
          height={CONTACT_INFOS_AVATAR_DIMENSIONS}
          marginRight="m"
        />
        <Box flex={1} gap="xs">
          <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap="s">
            <Text
              color="highlighted"
              fontFamily="medium"
              numberOfLines={1}
              // Set no `flexShrink` beside `flexGrow`: phones would then shorten the name before they wrap the line.
              maxWidth="100%"
              flexGrow={isProposal ? 0 : 1}
            >
              {name}
            </Text>
            <UserRating user={user} />
            {isProposal && <ProposalSticker offerState={offerState} style={{ marginLeft: 'auto' }} />}
          </Box>
          <Box gap="xs" paddingRight={hasChatButton ? 'l' : undefined}>
            {role ? <Text>{role}</Text> : null}
            {apiName ? null : (
              <Text>{`${tCommons('phone')} : ${shownPhone ?? t('phoneNumberPlaceholder')}`}</Text>
            )}
            {isProposal && (
              <Text color="highlighted">
                {price ? `${transformPriceToFormattedPrice(price)} €` : t('withoutPrice')}
              </Text>
            )}
          </Box>
        </Box>
      </PressableHighlight>
      {hasChatButton && (
        // Render this button beside the card's own one: buttons cannot be nested in browsers.
        <Box position="absolute" right={0} bottom={0} padding="s">
          <PressableHighlight
            aria-label={tCommons('goToConversationButton.label')}
            position="relative"
            padding="xs"
            hitSlop={8}
            onPress={conversation.onPress}
          >
            <SvgIcon icon={ChatIcon} width={CHAT_ICON_SIZE} height={CHAT_ICON_SIZE} color="primary" />
            {showNotificationBubble && <NotificationBubble />}
          </PressableHighlight>
        </Box>
      )}
    </Box>
  );
}

function ProposalSticker({ offerState, ...props }: { offerState?: Offer['state'] } & BoxProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'commons.contactInfos.stickersByOfferState' });
  const sticker = offerState && PROPOSAL_STICKER_DATA[offerState];
  return sticker ? (
    <Chip color="defaultLight" {...props}>
      {t(sticker)}
    </Chip>
  ) : null;
}
