import { Text, type TextProps } from '../primitives/Text';
import type { ColorRole } from '../theme/colors';
import { FONTS_SIZES } from '../theme/fonts';
import { upperFirst } from '../upperFirst';

interface SmallRideLocationProps extends Omit<TextProps, 'color' | 'children'> {
  postalCode?: string | null;
  city?: string | null;
  color?: ColorRole;
}

export function SmallRideLocation({
  postalCode,
  city,
  color = 'smallRideLocation',
  ...props
}: SmallRideLocationProps) {
  return (
    <Text
      numberOfLines={1}
      customColor={color}
      fontFamily="medium"
      fontSize={FONTS_SIZES.smallRideLocationCity}
      {...props}
    >
      {city ? upperFirst(city) : null}
      {postalCode ? (
        <Text fontFamily="regular" fontSize={FONTS_SIZES.smallRideLocationPostalCode}>
          {`${city ? ' ' : ''}(${postalCode})`}
        </Text>
      ) : null}
    </Text>
  );
}
