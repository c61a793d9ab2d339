import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';
import type { UserSummary } from '@/api/records/userSummary';
import { type Drawing, SvgIcon } from '@/components/primitives/SvgIcon';
import { Text } from '@/components/primitives/Text';
import { createThemedStyles } from '@/components/theme/createThemedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { PhoneNumber } from '@/screens/rides/deliveryInfos/PhoneNumber';
import { getUserDisplayName } from '@/screens/rides/relation/getUserDisplayName';
import CalendarIcon from '@assets/icons/calendar.svg';
import PhoneIcon from '@assets/icons/phone.svg';
import UserIcon from '@assets/icons/user.svg';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { getSmallRideDates } from '../rules/getSmallRideDates';

const ICON_SIZE = 16;

interface SmallRideContactProps {
  /** The person on the other side. */
  user?: UserSummary | null;
  rideState: Ride['state'];
  offerState?: Offer['state'];
}

/** Who the other side is, and how to call them while the delivery runs. */
export function SmallRideContact({ user, rideState, offerState }: SmallRideContactProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'commons.smallRide' });
  const isRunning =
    rideState === 'in_progress' && offerState !== 'cancelled' && offerState !== 'pending_cancelled';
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

/** The offer that names them comes after its card, whose height stays. */
const DATES_TO_COME = ['', ''];

export function SmallRideDates({ ride, offer }: { ride: Ride; offer?: Offer }) {
  const { t } = useTranslation('rides');
  const dates = getSmallRideDates({ ride, offer, t });
  return (
    <SmallRideRow icon={CalendarIcon}>
      {(dates.length > 0 ? dates : DATES_TO_COME).map((line, index) => (
        <Text key={index === 0 ? 'pickup' : 'delivery'} marginTop={index === 0 ? undefined : 'xs'}>
          {line || ' '}
        </Text>
      ))}
    </SmallRideRow>
  );
}

function SmallRideRow({ icon, children }: { icon: Drawing; children: ReactNode }) {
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
