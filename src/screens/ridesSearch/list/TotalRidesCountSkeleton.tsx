import { Skeleton } from '@/components/skeletons/Skeleton';
import { SkeletonContainer } from '@/components/skeletons/SkeletonContainer';
import { useTheme } from '@/components/theme/useTheme';

const TEXT_WIDTH = 115;
const CANVAS_WIDTH = 125;

export function TotalRidesCountSkeleton() {
  const { textVariants } = useTheme();
  return (
    <SkeletonContainer width={CANVAS_WIDTH} height={textVariants.bodyLarge.lineHeight}>
      <Skeleton.Text variant="bodyLarge" width={TEXT_WIDTH} />
    </SkeletonContainer>
  );
}
