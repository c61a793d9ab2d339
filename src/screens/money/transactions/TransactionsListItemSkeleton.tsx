import { Card } from '@/components/cards/Card';
import { Skeleton } from '@/components/skeletons/Skeleton';
import { SkeletonContainer } from '@/components/skeletons/SkeletonContainer';
import { useTheme } from '@/components/theme/useTheme';

/** The widths of the small lines below title and reference. */
const SMALL_LINES = ['35%', '35%', '45%'];

/** The outline of a card. */
export function TransactionsListItemSkeleton() {
  const { spacing, textVariants } = useTheme();
  const referenceTop = textVariants.heading3.lineHeight + spacing.s;
  const smallLinesTop = referenceTop + textVariants.defaults.lineHeight + spacing.s;
  const smallLineHeight = textVariants.bodySmall.lineHeight + spacing.s;

  return (
    <Card variant="outlined" color="secondary" padding="sToM" marginBottom="s">
      <SkeletonContainer
        width="100%"
        height={smallLinesTop + SMALL_LINES.length * smallLineHeight - spacing.s}
      >
        <Skeleton.Text variant="heading3" width="60%" />
        <Skeleton.Text variant="heading3" x="75%" width="25%" />
        <Skeleton.Text variant="defaults" y={referenceTop} width="60%" />
        {SMALL_LINES.map((width, index) => (
          <Skeleton.Text key={`line-${index}`} y={smallLinesTop + index * smallLineHeight} width={width} />
        ))}
      </SkeletonContainer>
    </Card>
  );
}
