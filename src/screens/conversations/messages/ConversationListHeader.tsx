import { transformPriceToFormattedPrice } from '@/api/money';
import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { Card } from '@/components/cards/Card';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { SmallRideLocations } from '@/components/rides/SmallRideLocations';
import { SmallRidePicture } from '@/components/rides/SmallRidePicture';
import { SmallRideStatusIndicator, StatusSize } from '@/screens/rides/SmallRideStatusIndicator';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavigation } from '@react-navigation/native';
import { useConversationContext } from '../ConversationContext';

/** The summary of the ride, above the oldest message. */
export function ConversationListHeader() {
  const { t } = useTranslation('conversations', { keyPrefix: 'conversation.content.header.warningMessage' });
  const navigation = useNavigation();
  const { ride, offer } = useConversationContext();
  if (!ride) return null;

  return (
    <>
      <PressableHighlight onPress={() => navigation.navigate('Ride', { rideId: ride.id })}>
        <ConversationHeaderRideSummary ride={ride} offer={offer} />
      </PressableHighlight>
      <Card color="secondary" margin="sToM" marginBottom="s">
        {t('content')}
      </Card>
    </>
  );
}

const PICTURE_WIDTH = 80;

function ConversationHeaderRideSummary({ ride, offer }: { ride: Ride; offer?: Offer }) {
  const { t } = useTranslation('conversations', { keyPrefix: 'conversation.content.header.summary' });
  const { rider_price: riderPrice, price = riderPrice } =
    offer && offer.state !== 'without_price' ? offer : ride;

  return (
    <Box flexDirection="row" padding="sToM" gap="m" backgroundColor="conversationRideSummaryBackground">
      <Box flex={1} gap="s">
        <Text numberOfLines={1} fontFamily="medium" color="highlighted">
          {ride.title}
        </Text>
        <SmallRideLocations
          from={{ postalCode: ride.from_address_postal_code, city: ride.from_address_city }}
          to={{ postalCode: ride.to_address_postal_code, city: ride.to_address_city }}
        />
        <Text fontFamily="medium" color="highlighted">
          {`${transformPriceToFormattedPrice(ride.mine ? price : riderPrice, 0)} €`}
          {ride.mine && (
            <Text variant="bodySmall">
              {` ${t('riderPrice', { price: transformPriceToFormattedPrice(riderPrice, 0) })}`}
            </Text>
          )}
        </Text>
        <SmallRideStatusIndicator ride={ride} offerState={offer?.state} statusSize={StatusSize.Small} />
      </Box>
      <SmallRidePicture ride={ride} width={PICTURE_WIDTH} borderRadius="s" />
    </Box>
  );
}
