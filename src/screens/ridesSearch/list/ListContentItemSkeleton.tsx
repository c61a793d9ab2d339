import { Box } from '@/components/primitives/Box';
import { Skeleton } from '@/components/skeletons/Skeleton';
import { SkeletonContainer } from '@/components/skeletons/SkeletonContainer';
import { useTheme } from '@/components/theme/useTheme';

const PRICE_WIDTH = 50;
const CHIPS_WIDTH = 30;

/** The outline of a ride's card. */
export function ListContentItemSkeleton() {
  const { spacing, textVariants } = useTheme();
  const titleHeight = textVariants.bodyLarge.lineHeight;
  const lineHeight = textVariants.defaults.lineHeight;
  const fromTop = titleHeight + spacing.sToStoM;
  const toTop = fromTop + lineHeight + spacing.s;
  const timeTop = toTop + lineHeight + spacing.s;

  return (
    <Box
      marginHorizontal="m"
      marginBottom="m"
      padding="sToM"
      borderRadius="sToM"
      borderWidth={1}
      borderColor="smallRideInMapBorder"
    >
      <SkeletonContainer width="100%" height={timeTop + lineHeight}>
        <Skeleton.Text variant="bodyLarge" width="55%" />
        <Skeleton.Text
          variant="bodyLarge"
          x="100%"
          width={PRICE_WIDTH}
          transform={[{ translateX: -PRICE_WIDTH }]}
        />
        <Skeleton.Text variant="defaults" y={fromTop} width="30%" />
        <Skeleton.Text variant="defaults" y={toTop} width="30%" />
        <Skeleton.Text variant="defaults" y={timeTop} width="45%" />
        <Skeleton.Text
          variant="defaults"
          x="100%"
          y={timeTop}
          width={CHIPS_WIDTH}
          transform={[{ translateX: -CHIPS_WIDTH }]}
        />
      </SkeletonContainer>
    </Box>
  );
}
