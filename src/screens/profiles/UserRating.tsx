import type { UserSummary } from '@/api/records/userSummary';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { Text } from '@/components/primitives/Text';
import { useTranslation } from '@/i18n/useTranslation';
import StarIcon from '@assets/icons/star.svg';

const ICON_SIZE = 14;
const SMALL_ICON_SIZE = 12;

interface UserRatingProps extends Omit<BoxProps, 'children'> {
  user: Pick<UserSummary, 'rate' | 'rating_count'>;
  highlighted?: boolean;
  small?: boolean;
}

export function UserRating({ user, highlighted = true, small = false, ...props }: UserRatingProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'userRating' });
  const iconSize = small ? SMALL_ICON_SIZE : ICON_SIZE;

  return (
    <Box flexDirection="row" alignItems="center" {...props}>
      <SvgIcon
        icon={StarIcon}
        width={iconSize}
        height={iconSize}
        color={highlighted ? 'iconHighlighted' : 'iconDefault'}
        marginRight="xs"
      />
      <Text color={highlighted ? 'highlighted' : 'default'} variant={small ? 'bodySmall' : undefined}>
        {user.rate == null ? t('new') : t('rate', { rate: user.rate, count: user.rating_count })}
      </Text>
    </Box>
  );
}
