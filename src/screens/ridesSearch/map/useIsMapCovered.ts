import { useIsTablet } from '@/components/theme/useIsTablet';
import { useRidesSearchStore } from '../store/useRidesSearchStore';

/** Whether the list lies over the whole map. On tablets, a part of the map stays visible beside the list. */
export function useIsMapCovered(): boolean {
  const isTablet = useIsTablet();
  return useRidesSearchStore(
    ({ isListDisplayed, isListExpanded }) => isListDisplayed && isListExpanded && !isTablet,
  );
}
