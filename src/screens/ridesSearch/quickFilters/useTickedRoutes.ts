import type { useActiveRoutes } from '@/queries/paged/useActiveRoutes';
import { useEffect, useEffectEvent, useState } from 'react';
import { useRidesSearchStore } from '../store/useRidesSearchStore';

/** How many alerts are ticked by default. */
const FIRST_TICKS = 10;

/** Manages the ticked alerts, applied or not. Alerts that are no longer active are unticked and not searched. */
export function useTickedRoutes({ query, routesIds, isComplete }: ReturnType<typeof useActiveRoutes>) {
  const { appliedIds, selectQuickFilter } = useRidesSearchStore((state) => ({
    appliedIds: state.selectedQuickFilter.routesIds,
    selectQuickFilter: state.selectQuickFilter,
  }));
  const [chosenIds, setChosenIds] = useState(appliedIds);
  const [lastAppliedIds, setLastAppliedIds] = useState(appliedIds);
  // Tick the applied alerts, which another screen may have changed.
  if (appliedIds !== lastAppliedIds) {
    setLastAppliedIds(appliedIds);
    if (appliedIds) setChosenIds(appliedIds);
  }
  // Without active alerts, forget the choice: new alerts get the default ticks.
  if (isComplete && routesIds.length === 0 && chosenIds) setChosenIds(undefined);

  const keepActive = (ids: number[]) => (isComplete ? ids.filter((id) => routesIds.includes(id)) : ids);
  const tickedIds = keepActive(chosenIds ?? routesIds.slice(0, FIRST_TICKS));

  const isUpToDate = isComplete && !query.isFetching && !query.isError;
  const dropGoneRoutes = useEffectEvent(() => {
    if (!appliedIds || !isUpToDate) return;
    const activeIds = keepActive(appliedIds);
    if (activeIds.length < appliedIds.length) selectQuickFilter({ id: 'userRoutes', routesIds: activeIds });
  });
  useEffect(() => dropGoneRoutes(), [appliedIds, isUpToDate, query.data]);

  return {
    tickedIds,
    toggle: (id: number) =>
      setChosenIds(
        tickedIds.includes(id) ? tickedIds.filter((tickedId) => tickedId !== id) : [...tickedIds, id],
      ),
  };
}
