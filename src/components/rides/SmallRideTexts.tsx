import { transformPriceToFormattedPrice } from '@/api/money';
import type { Ride } from '@/api/records/ride';
import { useTranslation } from '@/i18n/useTranslation';
import { Text, type TextProps } from '../primitives/Text';
import { createThemedStyles } from '../theme/createThemedStyles';
import { FontFamily, FONTS_SIZES, getLineHeight } from '../theme/fonts';
import { getDeliveryTimeTranslation } from './rules/getDeliveryTimeTranslation';
import { useHasRideBeenSeen } from './useHasRideBeenSeen';

/**
 * The text styles of all small ride cards. Cards in long lists use them without the components below, to render faster.
 */
export const useSmallRideTextStyles = createThemedStyles(({ colors }) => ({
  title: {
    color: colors.smallRideTitleDefault,
    fontFamily: FontFamily.Bold,
    fontSize: FONTS_SIZES.smallRideTitle,
    lineHeight: getLineHeight(FONTS_SIZES.smallRideTitle),
  },
  titleSeen: { color: colors.smallRideTitleSeen },
  price: {
    color: colors.primary,
    fontFamily: FontFamily.SemiBold,
    fontSize: FONTS_SIZES.smallRidePrice,
    lineHeight: FONTS_SIZES.smallRidePrice,
  },
  deliveryTime: {
    color: colors.textDefault,
    fontFamily: FontFamily.Regular,
    fontSize: FONTS_SIZES.bodySmall,
    lineHeight: getLineHeight(FONTS_SIZES.bodySmall),
  },
}));

interface SmallRideTitleProps extends TextProps {
  rideId: number;
  /** Whether the title turns pale once the user has opened the ride. */
  handleHasBeenSeen?: boolean;
}

export function SmallRideTitle({ rideId, handleHasBeenSeen = true, style, ...props }: SmallRideTitleProps) {
  const styles = useSmallRideTextStyles();
  const hasBeenSeen = useHasRideBeenSeen(rideId) !== undefined && handleHasBeenSeen;
  return <Text numberOfLines={1} style={[styles.title, hasBeenSeen && styles.titleSeen, style]} {...props} />;
}

interface SmallRidePriceProps extends Omit<TextProps, 'children'> {
  /** In cents. */
  price: number;
}

export function SmallRidePrice({ price, style, ...props }: SmallRidePriceProps) {
  const styles = useSmallRideTextStyles();
  return <Text style={[styles.price, style]} {...props}>{`${transformPriceToFormattedPrice(price)} €`}</Text>;
}

export function SmallRideDeliveryTime({
  ride,
  style,
  ...props
}: { ride: Ride } & Omit<TextProps, 'children'>) {
  const { t } = useTranslation('rides', { keyPrefix: 'commons.deliveryTime' });
  const styles = useSmallRideTextStyles();
  return (
    <Text style={[styles.deliveryTime, style]} {...props}>
      {getDeliveryTimeTranslation({ ride, t })}
    </Text>
  );
}
