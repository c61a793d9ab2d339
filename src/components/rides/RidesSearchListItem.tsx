import { transformPriceToFormattedPrice } from '@/api/money';
import type { Ride } from '@/api/records/ride';
import { keepPunctuation } from '@/i18n/keepPunctuation';
import { useTranslation } from '@/i18n/useTranslation';
import { operatingSystem } from '@/platform/system';
import { Text, View } from 'react-native';
import { Box, type BoxProps } from '../primitives/Box';
import { SHADOW_PROPS } from '../primitives/shadow';
import { createThemedStyles } from '../theme/createThemedStyles';
import { isTextLarge } from '../theme/isTextLarge';
import { RideChips } from './chips/RideChips';
import { UrgentChip } from './chips/UrgentChip';
import { getDeliveryTimeTranslation } from './rules/getDeliveryTimeTranslation';
import { isRideUrgent } from './rules/urgency';
import { SmallRideLocations } from './SmallRideLocations';
import { useSmallRideTextStyles } from './SmallRideTexts';
import { useHasRideBeenSeen } from './useHasRideBeenSeen';

interface RidesSearchListItemProps extends Omit<BoxProps, 'children'> {
  ride: Ride;
  showBorder?: boolean;
}

/**
 * The card of a ride in the search results. It renders as few components as possible, because lists contain hundreds of
 * these cards.
 */
export function RidesSearchListItem({ ride, showBorder = true, ...props }: RidesSearchListItemProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'commons.deliveryTime' });
  const hasBeenSeen = useHasRideBeenSeen(ride.id) !== undefined;
  const texts = useSmallRideTextStyles();
  const styles = useStyles();
  const frame = showBorder
    ? // On white, the border of the cards in the user's own lists would be invisible.
      ({ borderWidth: 1, borderColor: 'smallRideInMapBorder' } as const)
    : operatingSystem === 'ios' && SHADOW_PROPS;

  return (
    <Box borderRadius="sToM" padding="sToM" backgroundColor="background" {...frame} {...props}>
      <View style={styles.firstLine}>
        <Text
          numberOfLines={1}
          style={[
            texts.title,
            hasBeenSeen && texts.titleSeen,
            isTextLarge() ? styles.titleLine : styles.title,
          ]}
        >
          {keepPunctuation(ride.title ?? '')}
        </Text>
        {isRideUrgent(ride) && <UrgentChip variant="text" useNewDesign marginLeft="m" />}
        <Text style={[texts.price, styles.price]}>
          {`${transformPriceToFormattedPrice(ride.rider_price)} €`}
        </Text>
      </View>
      <SmallRideLocations
        from={{ postalCode: ride.from_address_postal_code, city: ride.from_address_city }}
        to={{ postalCode: ride.to_address_postal_code, city: ride.to_address_city }}
        marginTop="sToStoM"
      />
      <View style={styles.lastLine}>
        <Text style={[texts.deliveryTime, styles.time]}>{getDeliveryTimeTranslation({ ride, t })}</Text>
        <View style={styles.chips}>
          <RideChips ride={ride} variant="icon" color="defaultLight" excludedChips={['urgent']} />
        </View>
      </View>
    </Box>
  );
}

const useStyles = createThemedStyles(({ spacing }) => ({
  firstLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'flex-end' },
  title: { flex: 1 },
  titleLine: { width: '100%' },
  price: { marginLeft: spacing.sToM },
  lastLine: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: spacing.xs,
  },
  time: { flexShrink: 1 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', maxWidth: '60%' },
}));
