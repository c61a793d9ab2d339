import { Card } from '@/components/cards/Card';
import { Skeleton } from '@/components/skeletons/Skeleton';
import { SkeletonContainer } from '@/components/skeletons/SkeletonContainer';
import { useTheme } from '@/components/theme/useTheme';

const TITLE_WIDTHS = ['80%', '80%'];
const ROWS_WIDTHS = ['15%', '90%', '90%', '50%', '85%', '80%'];

/** The skeleton of `RoutesItem`. */
export function RoutesItemSkeleton() {
  const { spacing, textVariants } = useTheme();
  const titleHeight = textVariants.heading3.lineHeight + spacing.xs;
  const rowHeight = textVariants.defaults.lineHeight + spacing.xs;
  const rowsTop = TITLE_WIDTHS.length * titleHeight;
  return (
    <Card variant="outlined" color="secondary" marginHorizontal="m" marginBottom="m">
      <SkeletonContainer width="100%" height={rowsTop + ROWS_WIDTHS.length * rowHeight}>
        {TITLE_WIDTHS.map((width, index) => (
          <Skeleton.Text key={`title-${index}`} variant="heading3" y={index * titleHeight} width={width} />
        ))}
        {ROWS_WIDTHS.map((width, index) => (
          <Skeleton.Text
            key={`row-${index}`}
            variant="defaults"
            y={rowsTop + index * rowHeight}
            width={width}
          />
        ))}
      </SkeletonContainer>
    </Card>
  );
}
