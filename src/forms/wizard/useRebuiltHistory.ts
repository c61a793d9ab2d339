import { CommonActions } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';
import { useIsFirstNavigationIndex } from './useIsFirstNavigationIndex';
import { useStepNavigation } from './useStepNavigation';

/** Puts the earlier steps beneath a wizard that opens at a later one, as if the user had walked through them. */
export function useRebuiltHistory(previousSteps: string[]): void {
  const { navigation, route } = useStepNavigation();
  const isFirst = useIsFirstNavigationIndex();

  const rebuild = useEffectEvent(() => {
    if (!isFirst || previousSteps.length === 0) return;
    const { routes, ...state } = navigation.getState();
    const earlierRoutes = previousSteps.map((step) => ({
      name: route.name,
      params: { ...route.params, step, shouldContentBeRenderedByDefault: true },
    }));
    // The current route keeps its key, and with it its screen.
    const rebuiltState = { ...state, index: earlierRoutes.length, routes: [...earlierRoutes, ...routes] };
    navigation.dispatch(CommonActions.reset(rebuiltState));
  });

  useLayoutEffect(() => rebuild(), []);
}
