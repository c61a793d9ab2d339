import { ACCESSIBILITY_NAMES } from '@/components/accessibilityNames';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import StarIcon from '@assets/icons/star-filled.svg';

const STAR_SIZE = 24;
/** Enlarges the touch area of each star without overlapping the next one. */
const TOUCH_MARGIN = { top: 10, bottom: 10, left: 4, right: 4 };

interface RatingProps extends Omit<BoxProps, 'children'> {
  /** Number of stars. */
  count?: number;
  value?: number;
  onChange?: (value: number) => void;
}

export function Rating({ count = 5, value = 0, onChange, ...props }: RatingProps) {
  const stars = Array.from({ length: count }, (_, index) => index + 1);
  return (
    <Box role="radiogroup" aria-label={ACCESSIBILITY_NAMES.rating} flexDirection="row" gap="s" {...props}>
      {stars.map((star) => (
        <PressableHighlight
          key={star}
          role="radio"
          aria-label={`${star} / ${count}`}
          aria-checked={star === value}
          hitSlop={TOUCH_MARGIN}
          onPress={() => onChange?.(star)}
        >
          <SvgIcon
            icon={StarIcon}
            width={STAR_SIZE}
            height={STAR_SIZE}
            color={star <= value ? 'warning' : 'iconDefaultLight'}
          />
        </PressableHighlight>
      ))}
    </Box>
  );
}
