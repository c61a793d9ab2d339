import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';
import type { UserSummary } from '@/api/records/userSummary';
import { type SvgComponent, SvgIcon } from '@/components/primitives/SvgIcon';
import { Text } from '@/components/primitives/Text';
import { Skeleton } from '@/components/skeletons/Skeleton';
import { SkeletonContainer } from '@/components/skeletons/SkeletonContainer';
import { createThemedStyles } from '@/components/theme/createThemedStyles';
import { useTheme } from '@/components/theme/useTheme';
import { useTranslation } from '@/i18n/useTranslation';
import { PhoneNumber } from '@/screens/rides/deliveryInfos/PhoneNumber';
import { getUserDisplayName } from '@/screens/profiles/getUserDisplayName';
import CalendarIcon from '@assets/icons/calendar.svg';
import PhoneIcon from '@assets/icons/phone.svg';
import UserIcon from '@assets/icons/user.svg';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { getSmallRideDates } from '../rules/getSmallRideDates';

const ICON_SIZE = 16;

interface SmallRideContactProps {
  /** The other party: the owner sees the carrier, and the carrier the owner. */
  user?: UserSummary | null;
  rideState: Ride['state'];
  /**
   * The state of the offer, undefined until it has loaded. The booking may be cancelled, so the phone number is hidden
   * until then.
   */
  offerState: Offer['state'] | undefined;
}

/** The name of the other party, with the phone number during the delivery. */
export function SmallRideContact({ user, rideState, offerState }: SmallRideContactProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'commons.smallRide' });
  const isRunning =
    rideState === 'in_progress' &&
    offerState !== undefined &&
    offerState !== 'cancelled' &&
    offerState !== 'pending_cancelled';
  const phoneNumber = isRunning && user?.phone;

  return (
    <>
      <SmallRideRow icon={UserIcon}>
        <Text numberOfLines={1}>
          {getUserDisplayName({ user, rideState, offerState }) || t('userNamePlaceholder')}
        </Text>
      </SmallRideRow>
      <SmallRideRow icon={PhoneIcon}>
        {phoneNumber ? (
          <PhoneNumber phoneNumber={phoneNumber} alignSelf="flex-start" hitSlop={{ top: 8, bottom: 8 }}>
            <Text>{phoneNumber}</Text>
          </PhoneNumber>
        ) : (
          <Text>{t('phoneNumberPlaceholder')}</Text>
        )}
      </SmallRideRow>
    </>
  );
}

interface SmallRideDatesProps {
  ride: Ride;
  offer?: Offer;
  /** Whether the offer, which contains the agreed days, is still loading. A skeleton then keeps the card's height. */
  isOfferComing: boolean;
}

export function SmallRideDates({ ride, offer, isOfferComing }: SmallRideDatesProps) {
  const { t } = useTranslation('rides');
  const dates = getSmallRideDates({ ride, offer, t });
  if (!dates.some(Boolean) && !isOfferComing) return null;
  return (
    <SmallRideRow icon={CalendarIcon}>
      {dates.length === 0 && <DatesSkeleton />}
      {dates.map((line, index) => (
        <Text key={index === 0 ? 'pickup' : 'delivery'} marginTop={index === 0 ? undefined : 'xs'}>
          {line || ' '}
        </Text>
      ))}
    </SmallRideRow>
  );
}

/** The skeleton has two lines, because most deliveries have a day for the pick-up and one for the delivery. */
function DatesSkeleton() {
  const { spacing, textVariants } = useTheme();
  const { lineHeight } = textVariants.defaults;
  return (
    <SkeletonContainer width="80%" height={2 * lineHeight + spacing.xs}>
      <Skeleton.Text variant="defaults" />
      <Skeleton.Text variant="defaults" y={lineHeight + spacing.xs} />
    </SkeletonContainer>
  );
}

function SmallRideRow({ icon, children }: { icon: SvgComponent; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <SvgIcon icon={icon} width={ICON_SIZE} height={ICON_SIZE} color="iconHighlighted" />
      <View style={styles.content}>{children}</View>
    </View>
  );
}

const useStyles = createThemedStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  content: { flex: 1, marginLeft: spacing.sToM },
}));
