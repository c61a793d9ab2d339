import UserIcon from '@assets/icons/user.svg';
import { Box } from '../primitives/Box';
import { SvgIcon } from '../primitives/SvgIcon';

const DRAWING_SHARE = 3 / 7;

interface VectorAvatarProps {
  width: number;
  height: number;
  cardTestID?: string;
  svgIconTestID?: string;
}

/** Stands for people without a picture. */
export function VectorAvatar({ width, height, cardTestID, svgIconTestID }: VectorAvatarProps) {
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
