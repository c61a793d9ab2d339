import type { ReactElement } from 'react';
import { Box, type BoxProps } from '../primitives/Box';

export const SKELETON_LIST_COUNT = 10;

interface SkeletonListProps extends Omit<BoxProps, 'children'> {
  /** The skeleton of one item, which is repeated. */
  skeleton: ReactElement;
}

export function SkeletonList({ skeleton, ...props }: SkeletonListProps) {
  return (
    <Box {...props}>
      {Array.from({ length: SKELETON_LIST_COUNT }, (_, index) => (
        <Box key={`skeleton-list-item-${index}`}>{skeleton}</Box>
      ))}
    </Box>
  );
}
