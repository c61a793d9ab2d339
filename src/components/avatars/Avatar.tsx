import type { User } from '@/api/records/user';
import { memo } from 'react';
import { Box, type BoxProps } from '../primitives/Box';
import { AvatarBadge } from './AvatarBadge';
import { Rate } from './Rate';
import { RateCircularProgress } from './RateCircularProgress';
import { VectorAvatar } from './VectorAvatar';
import { WithImageAvatar } from './WithImageAvatar';

export const AVATAR_DEFAULT_SIZE = 42;

export interface AvatarProps extends Omit<BoxProps, 'children' | 'width' | 'height' | 'role'> {
  avatarKey?: string | null;
  role?: User['role'];
  rate?: number | null;
  displayRate?: boolean;
  displayProBadge?: boolean;
  displayCircularRateProgress?: boolean;
  width?: number;
  height?: number;
  imageTestID?: string;
  cardTestID?: string;
  svgIconTestID?: string;
}

function UserAvatar({
  avatarKey,
  role: _role,
  rate = null,
  displayRate = false,
  displayProBadge = false,
  displayCircularRateProgress = false,
  width = AVATAR_DEFAULT_SIZE,
  height = AVATAR_DEFAULT_SIZE,
  imageTestID,
  cardTestID,
  svgIconTestID,
  ...props
}: AvatarProps) {
  return (
    <Box position="relative" width={width} height={height} {...props}>
      <Box width="100%" height="100%" zIndex="front">
        {avatarKey ? (
          <WithImageAvatar avatarKey={avatarKey} imageTestID={imageTestID} />
        ) : (
          <VectorAvatar width={width} height={height} cardTestID={cardTestID} svgIconTestID={svgIconTestID} />
        )}
        {displayRate && <Rate rate={rate} />}
        {displayProBadge && <AvatarBadge>Pro</AvatarBadge>}
      </Box>
      {displayCircularRateProgress && rate ? <RateCircularProgress width={width} rate={rate} /> : null}
    </Box>
  );
}

/** Long lists are full of them. */
export const Avatar = memo(UserAvatar);
