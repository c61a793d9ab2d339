import type { StackNavigation } from '@/app/routes';
import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { RideChips } from '@/components/rides/chips/RideChips';
import { SmallRideLocations } from '@/components/rides/SmallRideLocations';
import { SmallRidePicture } from '@/components/rides/SmallRidePicture';
import { SmallRideTitle } from '@/components/rides/SmallRideTexts';
import { SmallRideStatusIndicator } from '@/screens/rides/SmallRideStatusIndicator';
import { createThemedStyles } from '@/components/theme/createThemedStyles';
import { RideActionsHandle } from '@/screens/rides/changes/RideActionsHandle';
import { useNavigation } from '@react-navigation/native';
import { Fragment, type ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import { SmallRideDates } from './SmallRideRows';

/** The component for each action that the rules can return. */
export type CardActionElements<Name extends string, ShownOffer> = Record<
  Name,
  (records: { ride: Ride; offer: ShownOffer }) => ReactNode
>;

interface OwnRideCardProps<Name extends string, ShownOffer extends Offer | undefined> {
  ride: Ride;
  offer: ShownOffer;
  isOfferComing?: boolean;
  /** Name and phone number of the carrier or the owner, if there is one. */
  contact: ReactNode;
  pictureMinHeight: number;
  actions: Name[];
  elements: CardActionElements<Name, ShownOffer>;
}

/**
 * The card of a user's own ride or delivery. A press anywhere opens the ride. For the keyboard and screen readers, only
 * the title is a button, because a button must not contain other buttons.
 */
export function OwnRideCard<Name extends string, ShownOffer extends Offer | undefined>({
  ride,
  offer,
  isOfferComing = false,
  contact,
  pictureMinHeight,
  actions,
  elements,
}: OwnRideCardProps<Name, ShownOffer>) {
  const navigation = useNavigation<StackNavigation>();
  const styles = useOwnRideCardStyles();

  return (
    <PressableHighlight
      role="article"
      accessible={false}
      tabIndex={-1}
      style={styles.card}
      onPress={() => navigation.navigate('Ride', { rideId: ride.id })}
    >
      <View style={styles.firstLine}>
        <SmallRideStatusIndicator ride={ride} offerState={offer?.state} />
        <RideChips ride={ride} color="defaultLight" excludedChips={['urgent']} />
        <RideActionsHandle ride={ride} offer={offer} style={styles.menu} />
      </View>
      <SmallRideTitle role="button" rideId={ride.id} handleHasBeenSeen={false} marginTop="s">
        {ride.title}
      </SmallRideTitle>
      <View style={styles.body}>
        <View style={styles.infos}>
          {contact}
          <SmallRideLocations
            from={{ postalCode: ride.from_address_postal_code, city: ride.from_address_city }}
            to={{ postalCode: ride.to_address_postal_code, city: ride.to_address_city }}
            inDeliveriesOrOwnedRides
          />
          <SmallRideDates ride={ride} offer={offer} isOfferComing={isOfferComing} />
        </View>
        <SmallRidePicture ride={ride} style={[styles.picture, { minHeight: pictureMinHeight }]} />
      </View>
      {actions.length > 0 && (
        // Catches presses between the buttons and on disabled ones, which would otherwise open the ride.
        <Pressable accessible={false} tabIndex={-1} style={styles.actions}>
          {actions.map((action) => (
            <Fragment key={action}>{elements[action]({ ride, offer })}</Fragment>
          ))}
        </Pressable>
      )}
    </PressableHighlight>
  );
}

export const PICTURE_WIDTH = 100;

export const useOwnRideCardStyles = createThemedStyles(({ colors, spacing, borderRadii }) => ({
  card: {
    marginHorizontal: spacing.sToM,
    marginBottom: spacing.s,
    padding: spacing.m,
    borderRadius: borderRadii.s,
    borderWidth: 1,
    borderColor: colors.smallRideDefaultBorder,
    backgroundColor: colors.userRelatedRideItemBackground,
  },
  firstLine: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap' },
  menu: { marginLeft: 'auto' },
  body: { flexDirection: 'row', marginTop: spacing.sToM },
  infos: { flex: 1, justifyContent: 'center', gap: spacing.s },
  picture: { width: PICTURE_WIDTH, marginLeft: spacing.sToM, borderRadius: borderRadii.s },
  actions: { flexDirection: 'row', gap: spacing.sToM, marginTop: spacing.sToM },
}));
