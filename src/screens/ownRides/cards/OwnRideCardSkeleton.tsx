import { Box } from '@/components/primitives/Box';
import { Skeleton } from '@/components/skeletons/Skeleton';
import { SkeletonContainer } from '@/components/skeletons/SkeletonContainer';
import { useTheme } from '@/components/theme/useTheme';
import { PICTURE_WIDTH, useOwnRideCardStyles } from './OwnRideCard';

/** The widths of the lines beside the picture. */
const INFOS_WIDTHS = ['35%', '40%', '50%', '50%', '35%'];

/** The outline of a card. */
export function OwnRideCardSkeleton({ pictureMinHeight }: { pictureMinHeight: number }) {
  const { card } = useOwnRideCardStyles();
  const { spacing, textVariants, borderRadii } = useTheme();
  const lineHeight = textVariants.defaults.lineHeight;
  const titleTop = lineHeight + spacing.s;
  const bodyTop = titleTop + textVariants.heading3.lineHeight + spacing.sToM;
  const bodyHeight = Math.max(INFOS_WIDTHS.length * (lineHeight + spacing.s) - spacing.s, pictureMinHeight);

  return (
    <Box style={card}>
      <SkeletonContainer width="100%" height={bodyTop + bodyHeight}>
        <Skeleton.Text variant="defaults" width="30%" />
        <Skeleton.Text variant="heading3" y={titleTop} width="50%" />
        {INFOS_WIDTHS.map((width, index) => (
          <Skeleton.Text
            key={`line-${index}`}
            variant="defaults"
            y={bodyTop + index * (lineHeight + spacing.s)}
            width={width}
          />
        ))}
        <Skeleton.Rect
          x="100%"
          y={bodyTop}
          width={PICTURE_WIDTH}
          height={bodyHeight}
          rx={borderRadii.s}
          transform={[{ translateX: -PICTURE_WIDTH }]}
        />
      </SkeletonContainer>
    </Box>
  );
}
