import { Box } from '@/components/primitives/Box';
import { Skeleton } from '@/components/skeletons/Skeleton';
import { SkeletonContainer } from '@/components/skeletons/SkeletonContainer';
import { useTheme } from '@/components/theme/useTheme';
import { useWindowDimensions } from '@/components/theme/useWindowDimensions';
import { PROFILE_SUMMARY_AVATAR_SIZE } from '@/screens/profiles/UserProfileSummary';

/** Placeholder of the account's home while it first loads. */
export function CurrentUserProfileContentSkeleton() {
  return (
    <Box padding="m">
      <SummarySkeleton />
      <DashboardSkeleton />
      <SurfaceSkeleton />
      <SurfaceSkeleton />
      <SettingsSkeleton />
    </Box>
  );
}

function useHeights() {
  const { spacing, textVariants } = useTheme();
  const { heading1, heading2, heading3, bodySmall, defaults } = textVariants;
  const texts = heading1.lineHeight + spacing.s + defaults.lineHeight;
  return {
    spacing,
    heading2: heading2.lineHeight,
    heading3: heading3.lineHeight,
    bodySmall: bodySmall.lineHeight,
    defaults: defaults.lineHeight,
    tile: 2 + 2 * spacing.sToM + texts,
    card: 2 + 2 * spacing.m + texts,
  };
}

function SummarySkeleton() {
  const { spacing, heading2, bodySmall } = useHeights();
  const x = PROFILE_SUMMARY_AVATAR_SIZE + spacing.m;
  const secondLine = heading2 + spacing.xs;
  const thirdLine = secondLine + bodySmall + spacing.xs;
  return (
    <SkeletonContainer width="100%" height={thirdLine + bodySmall}>
      <Skeleton.Circle r={PROFILE_SUMMARY_AVATAR_SIZE / 2} />
      <Skeleton.Text variant="heading2" x={x} width="40%" />
      <Skeleton.Text x={x} y={secondLine} width="50%" />
      <Skeleton.Text x={x} y={thirdLine} width="25%" />
    </SkeletonContainer>
  );
}

function DashboardSkeleton() {
  const { spacing, heading3, tile } = useHeights();
  const { width: windowWidth } = useWindowDimensions();
  const width = (windowWidth - 3 * spacing.m) / 2;
  const top = spacing.l + heading3 + spacing.m;
  const columns = [0, width + spacing.m];
  const rows = [top, top + tile + spacing.m];
  return (
    <SkeletonContainer width="100%" height={top + 2 * tile + spacing.m}>
      <Skeleton.Text variant="heading3" y={spacing.l} width="40%" />
      {rows.flatMap((y) =>
        columns.map((x) => (
          <Skeleton.Rect key={`${x}-${y}`} x={x} y={y} width={width} height={tile} rx={spacing.s} />
        )),
      )}
    </SkeletonContainer>
  );
}

function SurfaceSkeleton() {
  const { spacing, heading3, card } = useHeights();
  const top = spacing.l + heading3 + spacing.m;
  return (
    <SkeletonContainer width="100%" height={top + card}>
      <Skeleton.Text variant="heading3" y={spacing.l} width="40%" />
      <Skeleton.Rect y={top} width="100%" height={card} rx={spacing.s} />
    </SkeletonContainer>
  );
}

function SettingsSkeleton() {
  const { spacing, heading3, defaults } = useHeights();
  const top = spacing.l + heading3 + 2 * spacing.m;
  const step = defaults + spacing.m + spacing.s;
  return (
    <SkeletonContainer width="100%" height={top + 2 * step + defaults}>
      <Skeleton.Text variant="heading3" y={spacing.l} width="40%" />
      {[0, 1, 2].map((row) => (
        <Skeleton.Text key={row} variant="defaults" y={top + row * step} width="60%" />
      ))}
    </SkeletonContainer>
  );
}
