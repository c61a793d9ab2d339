import { Box } from '@/components/primitives/Box';
import { Text, type TextProps } from '@/components/primitives/Text';
import { Skeleton } from '@/components/skeletons/Skeleton';
import { SkeletonContainer } from '@/components/skeletons/SkeletonContainer';
import { SkeletonList } from '@/components/skeletons/SkeletonList';
import type { TextVariantName } from '@/components/theme/theme';
import { useTheme } from '@/components/theme/useTheme';
import { GalleryScreen } from './GalleryScreen';

const TEXT_LENGTH = 10;
const CIRCLE_RADIUS = 50;
const AVATAR_RADIUS = 25;

export function SkeletonsScreen() {
  const { textVariants } = useTheme();
  return (
    <GalleryScreen title="Skeletons">
      <Title>{'Text skeletons '}</Title>
      {(Object.keys(textVariants) as TextVariantName[]).map((variant) => {
        const { lineHeight } = textVariants[variant];
        return (
          <Box key={variant}>
            <Text color="highlighted" marginTop="s">
              {variant}
            </Text>
            <SkeletonContainer width={TEXT_LENGTH * lineHeight} height={lineHeight}>
              <Skeleton.Text variant={variant} />
            </SkeletonContainer>
          </Box>
        );
      })}
      <Title marginTop="m">Circle</Title>
      <SkeletonContainer width={2 * CIRCLE_RADIUS} height={2 * CIRCLE_RADIUS}>
        <Skeleton.Circle r={CIRCLE_RADIUS} />
      </SkeletonContainer>
      <Title marginTop="m">Exemple Card</Title>
      <CardSkeleton />
      <Title marginVertical="m">List</Title>
      <SkeletonList gap="m" skeleton={<CardSkeleton />} />
    </GalleryScreen>
  );
}

function Title(props: TextProps) {
  return <Text role="heading" variant="heading2" color="highlighted" {...props} />;
}

function CardSkeleton() {
  const { spacing, textVariants } = useTheme();
  const { s, m } = spacing;
  const title = textVariants.heading3.lineHeight;
  const line = textVariants.bodySmall.lineHeight;
  const textStart = 2 * AVATAR_RADIUS + m;

  return (
    <SkeletonContainer width="100%" height={s + title + s + line + s + line}>
      <Skeleton.Circle r={AVATAR_RADIUS} />
      <Skeleton.Text variant="heading3" x={textStart} y={s} width="50%" />
      <Skeleton.Text x="85%" y={s} />
      <Skeleton.Text x={textStart} y={s + title + s} />
      <Skeleton.Text x={textStart} y={s + title + s + line + s} />
    </SkeletonContainer>
  );
}
