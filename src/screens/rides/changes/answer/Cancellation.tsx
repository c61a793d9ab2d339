import type { Offer } from '@/api/records/offer';
import type { OfferCancellation } from '@/api/records/offerCancellation';
import type { User } from '@/api/records/user';
import { Divider } from '@/components/page/Divider';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { CancellationChoices } from './CancellationChoices';

interface CancellationProps {
  offer: Offer;
  isOwner: boolean;
  currentUser: Pick<User, 'id'>;
}

/** The state of a cancellation, with the buttons to answer it for the party that did not cancel. */
export function Cancellation({ offer, isOwner, currentUser }: CancellationProps) {
  const { cancellation } = offer;
  if (!cancellation) return null;
  return (
    <Box alignItems="center">
      <Divider maxWidth={125} marginTop="none" marginBottom="l" />
      {cancellation.creator_id === currentUser.id ? (
        <CancellationSummary cancellation={cancellation} />
      ) : cancellation.state === 'waiting_moderation' ? (
        <CancellationAwaitingModeration />
      ) : (
        <CancellationChoices offer={offer} cancellation={cancellation} isOwner={isOwner} />
      )}
    </Box>
  );
}

function CancellationAwaitingModeration() {
  const { t } = useTranslation('conversations', { keyPrefix: 'conversation.content.footer.cancellation' });
  return (
    <Text color="highlighted" textAlign="center">
      {t('currentUserDidNotCancelled.awaitingModeration')}
    </Text>
  );
}

function CancellationSummary({ cancellation }: { cancellation: OfferCancellation }) {
  const { t } = useTranslation('conversations', { keyPrefix: 'conversation.content.footer.cancellation' });
  return (
    <Text textAlign="center">
      <RichText
        t={t}
        i18nKey="currentUserCancelled"
        values={{ reason: cancellation.reason.humanize_cancel_reason || t('unknownCancelReason') }}
        components={{ Highlighted: <Text color="highlighted" /> }}
      />
    </Text>
  );
}
