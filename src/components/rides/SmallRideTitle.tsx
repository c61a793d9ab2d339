import { Text, type TextProps } from '../primitives/Text';
import { FONTS_SIZES, getLineHeight } from '../theme/fonts';
import { useHasRideBeenSeen } from './useHasRideBeenSeen';

interface SmallRideTitleProps extends TextProps {
  rideId: number;
  /** Whether the title pales once the user has opened the ride. */
  handleHasBeenSeen?: boolean;
}

export function SmallRideTitle({ rideId, handleHasBeenSeen = true, ...props }: SmallRideTitleProps) {
  const hasBeenSeen = useHasRideBeenSeen(rideId) !== undefined && handleHasBeenSeen;
  return (
    <Text
      numberOfLines={1}
      fontFamily="bold"
      fontSize={FONTS_SIZES.smallRideTitle}
      lineHeight={getLineHeight(FONTS_SIZES.smallRideTitle)}
      customColor={hasBeenSeen ? 'smallRideTitleSeen' : 'smallRideTitleDefault'}
      {...props}
    />
  );
}
