import type { UserSummary } from '@/api/records/userSummary';
import { Avatar } from '@/components/avatars/Avatar';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { Text } from '@/components/primitives/Text';
import { useTranslation } from '@/i18n/useTranslation';
import ArrowIcon from '@assets/icons/arrow-right.svg';
import { getUserDisplayName } from './getUserDisplayName';
import { UserRating } from './UserRating';

export const PROFILE_SUMMARY_AVATAR_SIZE = 64;
const ARROW_SIZE = 16;

interface UserProfileSummaryProps extends Omit<BoxProps, 'children'> {
  user: UserSummary;
  displayLastSignInDate?: boolean;
  displayArrow?: boolean;
}

/** A user's picture, name, role and rating. */
export function UserProfileSummary({
  user,
  displayLastSignInDate = false,
  displayArrow = false,
  ...props
}: UserProfileSummaryProps) {
  const { t } = useTranslation();
  const role = t.optional(`completeRoles.${user.role}`);

  return (
    <Box flexDirection="row" alignItems="center" {...props}>
      <Avatar
        avatarKey={user.avatar_key}
        role={user.role}
        width={PROFILE_SUMMARY_AVATAR_SIZE}
        height={PROFILE_SUMMARY_AVATAR_SIZE}
        marginRight="m"
      />
      <Box flex={1} gap="xs">
        <Text variant="heading2" color="highlighted">
          {getUserDisplayName({ user })}
        </Text>
        {role ? <Text variant="bodySmall">{role}</Text> : null}
        {displayLastSignInDate && user.last_sign_in_at ? (
          <Text variant="bodySmall">
            {t('userProfileSummary.lastSignInDate', { date: new Date(user.last_sign_in_at) })}
          </Text>
        ) : null}
        <UserRating user={user} small highlighted={false} />
      </Box>
      {displayArrow && (
        <SvgIcon icon={ArrowIcon} width={ARROW_SIZE} height={ARROW_SIZE} color="primary" marginLeft="m" />
      )}
    </Box>
  );
}
