import type { RideRating } from '@/api/records/rideRating';
import { Avatar } from '@/components/avatars/Avatar';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { Text } from '@/components/primitives/Text';
import { useTranslation } from '@/i18n/useTranslation';
import StarIcon from '@assets/icons/star.svg';
import { useGoToPublicUserProfileHandlers } from './useGoToPublicUserProfileHandlers';

const AVATAR_SIZE = 32;
const STAR_SIZE = 14;

interface RatingsListItemProps extends Omit<BoxProps, 'children'> {
  rating: RideRating;
}

/** A rating that the user has received. Pressing its author opens the author's profile. */
export function RatingsListItem({ rating, ...props }: RatingsListItemProps) {
  const { t } = useTranslation('profile', { keyPrefix: 'publicProfile.ratings.rating' });
  const { evaluator } = rating;
  const { onPress } = useGoToPublicUserProfileHandlers({ userId: rating.evaluator_id, push: true });

  return (
    <Box padding="m" borderWidth={1} borderColor="secondary" borderRadius="s" {...props}>
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="s">
        <PressableHighlight
          flexDirection="row"
          alignItems="center"
          flexShrink={1}
          hitSlop={{ top: 6, bottom: 6 }}
          onPress={onPress}
        >
          <Avatar
            avatarKey={evaluator.avatar_key}
            role={evaluator.role}
            width={AVATAR_SIZE}
            height={AVATAR_SIZE}
            marginRight="sToM"
          />
          <Text variant="heading3" fontFamily="bold" color="highlighted" numberOfLines={1} flexShrink={1}>
            {evaluator.nickname}
          </Text>
        </PressableHighlight>
        <Box
          flexDirection="row"
          alignItems="center"
          gap="xs"
          paddingHorizontal="s"
          paddingVertical="xs"
          borderRadius="l"
          backgroundColor="secondary"
        >
          <SvgIcon icon={StarIcon} width={STAR_SIZE} height={STAR_SIZE} color="iconHighlighted" />
          <Text fontFamily="medium" color="highlighted">{`${rating.rating} / 5`}</Text>
        </Box>
      </Box>
      {rating.comment ? (
        <Text color="highlighted" marginTop="m">
          {rating.comment}
        </Text>
      ) : null}
      <Text variant="bodySmall" marginTop="m">
        {t('createdAt', { date: new Date(rating.created_at) })}
      </Text>
    </Box>
  );
}
