import { Skeleton } from '@/components/skeletons/Skeleton';
import { SkeletonContainer } from '@/components/skeletons/SkeletonContainer';
import { useTheme } from '@/components/theme/useTheme';

export function RidesSearchRouteTitleLocationsSkeleton() {
  const { spacing, textVariants } = useTheme();
  const { lineHeight } = textVariants.heading3;
  return (
    <SkeletonContainer width="90%" height={2 * lineHeight + spacing.xs}>
      <Skeleton.Text variant="heading3" width="90%" />
      <Skeleton.Text variant="heading3" width="60%" y={lineHeight + spacing.xs} />
    </SkeletonContainer>
  );
}
