import { SkeletonList } from '@/components/skeletons/SkeletonList';
import { useRidesSearchDataContext } from '../results/RidesSearchDataContext';
import { ListContentItemSkeleton } from './ListContentItemSkeleton';
import { NoRideFound } from './NoRideFound';

/** What stands in place of rides; only an answer of the server can say that there are none. */
export function EmptyRidesSearchList() {
  const { error, totalCount } = useRidesSearchDataContext();
  if (totalCount !== undefined) return <NoRideFound />;
  // The line above says what went wrong.
  return error ? null : <SkeletonList skeleton={<ListContentItemSkeleton />} />;
}
