import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';
import type { UserSummary } from '@/api/records/userSummary';
import type { Drawing } from '@/components/primitives/SvgIcon';
import { createThemedStyles } from '@/components/theme/createThemedStyles';
import { FontFamily, FONTS_SIZES, getLineHeight } from '@/components/theme/fonts';
import { useTheme } from '@/components/theme/useTheme';
import { keepPunctuation } from '@/i18n/keepPunctuation';
import { useTranslation } from '@/i18n/useTranslation';
import { PhoneNumber } from '@/screens/rides/deliveryInfos/PhoneNumber';
import { getUserDisplayName } from '@/screens/rides/relation/getUserDisplayName';
import CalendarIcon from '@assets/icons/calendar.svg';
import PhoneIcon from '@assets/icons/phone.svg';
import UserIcon from '@assets/icons/user.svg';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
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
  const styles = useStyles();
  const isRunning =
    rideState === 'in_progress' && offerState !== 'cancelled' && offerState !== 'pending_cancelled';
  const phoneNumber = isRunning && user?.phone;

  return (
    <>
      <SmallRideRow icon={UserIcon}>
        <Text numberOfLines={1} style={styles.text}>
          {keepPunctuation(getUserDisplayName({ user, rideState, offerState }) || t('userNamePlaceholder'))}
        </Text>
      </SmallRideRow>
      <SmallRideRow icon={PhoneIcon}>
        {phoneNumber ? (
          <PhoneNumber phoneNumber={phoneNumber} alignSelf="flex-start" hitSlop={{ top: 8, bottom: 8 }}>
            <Text style={styles.text}>{phoneNumber}</Text>
          </PhoneNumber>
        ) : (
          <Text style={styles.text}>{keepPunctuation(t('phoneNumberPlaceholder'))}</Text>
        )}
      </SmallRideRow>
    </>
  );
}

/** The offer that names them comes after its card, whose height stays. */
const DATES_TO_COME = ['', ''];

export function SmallRideDates({ ride, offer }: { ride: Ride; offer?: Offer }) {
  const { t } = useTranslation('rides');
  const styles = useStyles();
  const dates = getSmallRideDates({ ride, offer, t });
  return (
    <SmallRideRow icon={CalendarIcon}>
      {(dates.length > 0 ? dates : DATES_TO_COME).map((line, index) => (
        <Text key={index === 0 ? 'pickup' : 'delivery'} style={[styles.text, index > 0 && styles.secondLine]}>
          {keepPunctuation(line) || ' '}
        </Text>
      ))}
    </SmallRideRow>
  );
}

function SmallRideRow({ icon: Icon, children }: { icon: Drawing; children: ReactNode }) {
  const { colors } = useTheme();
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View aria-hidden style={styles.icon}>
        <Icon width={ICON_SIZE} height={ICON_SIZE} color={colors.iconHighlighted} />
      </View>
      <View style={styles.content}>{children}</View>
    </View>
  );
}

const useStyles = createThemedStyles(({ colors, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: ICON_SIZE, height: ICON_SIZE },
  content: { flex: 1, marginLeft: spacing.sToM },
  text: {
    color: colors.textDefault,
    fontFamily: FontFamily.Regular,
    fontSize: FONTS_SIZES.default,
    lineHeight: getLineHeight(FONTS_SIZES.default),
  },
  secondLine: { marginTop: spacing.xs },
}));
