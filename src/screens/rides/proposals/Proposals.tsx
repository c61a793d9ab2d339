import type { RouteOf } from '@/app/routes';
import { Button } from '@/components/buttons/Button';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavigation, useRoute } from '@react-navigation/native';
import { useRidePage } from '../RideContext';
import { RideProposalItem } from './RideProposalItem';

const SHOWN_PROPOSALS = 3;

/** For the owner, the newest conversations about a published ride. */
export function Proposals() {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.actions.owner.proposals' });
  const { rideConversations = [], rideConversationsCount } = useRidePage();
  if (rideConversations.length === 0) return <Text textAlign="center">{t('noResult')}</Text>;

  return (
    <Box gap="m">
      <Text textAlign="center">
        <RichText
          t={t}
          i18nKey="title"
          count={rideConversationsCount ?? rideConversations.length}
          components={[<Text key="count" fontFamily="bold" color="highlighted" />]}
        />
      </Text>
      {rideConversations.slice(0, SHOWN_PROPOSALS).map((conversation) => (
        <RideProposalItem key={conversation.id} conversation={conversation} />
      ))}
      {rideConversations.length > SHOWN_PROPOSALS && <SeeAllProposalsButton />}
    </Box>
  );
}

function SeeAllProposalsButton() {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.actions.owner.proposals.seeAllProposalsButton' });
  const navigation = useNavigation();
  const { rideId } = useRoute<RouteOf<'Ride'>>().params;
  const seeAll = () =>
    navigation.navigate('RideProposalsAndMatchingRoutes', { rideId, initialTab: 'proposals' });
  return (
    <Button variant="contained" color="secondary" onPress={seeAll}>
      {t('label')}
    </Button>
  );
}
