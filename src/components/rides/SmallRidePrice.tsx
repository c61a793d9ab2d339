import { transformPriceToFormattedPrice } from '@/api/money';
import { Text, type TextProps } from '../primitives/Text';
import { FONTS_SIZES } from '../theme/fonts';

interface SmallRidePriceProps extends Omit<TextProps, 'children'> {
  /** Cents. */
  price: number;
}

export function SmallRidePrice({ price, ...props }: SmallRidePriceProps) {
  return (
    <Text
      fontFamily="semiBold"
      color="primary"
      fontSize={FONTS_SIZES.smallRidePrice}
      lineHeight={FONTS_SIZES.smallRidePrice}
      {...props}
    >
      {`${transformPriceToFormattedPrice(price)} €`}
    </Text>
  );
}
