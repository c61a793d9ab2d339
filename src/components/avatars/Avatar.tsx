import type { User } from '@/api/records/user';
import UserIcon from '@assets/icons/user.svg';
import { memo } from 'react';
import { Circle, Svg } from 'react-native-svg';
import { buildCloudinaryUrl } from '../images/buildCloudinaryUrl';
import { Image } from '../images/Image';
import { ImagePreset } from '../images/ImagePreset';
import { Box, type BoxProps } from '../primitives/Box';
import { SvgIcon } from '../primitives/SvgIcon';
import { useTheme } from '../theme/useTheme';
import { AvatarBadge } from './AvatarBadge';
import { MAXIMUM_RATE, Rate } from './Rate';

export const AVATAR_DEFAULT_SIZE = 42;

interface AvatarProps extends Omit<BoxProps, 'children' | 'width' | 'height' | 'role'> {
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
      {displayCircularRateProgress && rate ? <RateCircularProgress width={width} rate={rate} /> : null}
      {avatarKey ? (
        <WithImageAvatar avatarKey={avatarKey} imageTestID={imageTestID} />
      ) : (
        <VectorAvatar width={width} height={height} cardTestID={cardTestID} svgIconTestID={svgIconTestID} />
      )}
      {displayRate && <Rate rate={rate} />}
      {displayProBadge && <AvatarBadge>Pro</AvatarBadge>}
    </Box>
  );
}

/** Memoised: long lists render many avatars. */
export const Avatar = memo(UserAvatar);

const DRAWING_SHARE = 3 / 7;

interface VectorAvatarProps {
  width: number;
  height: number;
  cardTestID?: string;
  svgIconTestID?: string;
}

/** Shown for users without a profile picture. */
function VectorAvatar({ width, height, cardTestID, svgIconTestID }: VectorAvatarProps) {
  return (
    <Box
      testID={cardTestID}
      width="100%"
      height="100%"
      alignItems="center"
      justifyContent="center"
      backgroundColor="surfaceLight"
      style={{ borderRadius: 100 }}
    >
      <SvgIcon
        testID={svgIconTestID}
        icon={UserIcon}
        width={width * DRAWING_SHARE}
        height={height * DRAWING_SHARE}
      />
    </Box>
  );
}

interface WithImageAvatarProps {
  avatarKey: string;
  imageTestID?: string;
}

function WithImageAvatar({ avatarKey, imageTestID }: WithImageAvatarProps) {
  return (
    <Image
      testID={imageTestID}
      source={buildCloudinaryUrl({ key: avatarKey, preset: ImagePreset.Avatar })}
      recyclingKey={avatarKey}
      width="100%"
      height="100%"
      backgroundColor="placeholder"
      style={{ borderRadius: 100 }}
    />
  );
}

const STROKE_WIDTH = 3;

/** A ring around the avatar, filled in proportion to the user's rating. */
function RateCircularProgress({ width, rate }: { width: number; rate: number }) {
  const { colors } = useTheme();
  const size = width + 2 * STROKE_WIDTH;
  const circle = { cx: size / 2, cy: size / 2, r: (size - STROKE_WIDTH) / 2, strokeWidth: STROKE_WIDTH };
  const length = 2 * Math.PI * circle.r;

  return (
    <Box aria-hidden position="absolute" bottom={-STROKE_WIDTH} left={-STROKE_WIDTH}>
      {/* SVG circles begin at three o'clock. Rotated, this one begins at the bottom. */}
      <Svg width={size} height={size} style={{ transform: [{ rotate: '90deg' }] }}>
        <Circle {...circle} fill="none" stroke={colors.secondary} />
        <Circle
          {...circle}
          fill="none"
          stroke={colors.primary}
          strokeLinecap="round"
          strokeDasharray={[(length * rate) / MAXIMUM_RATE, length]}
        />
      </Svg>
    </Box>
  );
}
