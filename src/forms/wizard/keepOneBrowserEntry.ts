import type { NavigationAction, Router, StackNavigationState } from '@react-navigation/native';
import type { StepRoutes } from './useStepNavigation';

type StackRouter<Action extends NavigationAction> = Router<StackNavigationState<StepRoutes>, Action>;

/**
 * The browser's history counts a stack by its routes, or by its `history` where it has one. A wizard that stays one
 * entry gets every press of the browser's back button, also for steps that were never walked through.
 */
export function keepOneBrowserEntry<Action extends NavigationAction>(
  router: StackRouter<Action>,
): Partial<StackRouter<Action>> {
  return {
    getInitialState: (options) => ({ ...router.getInitialState(options), history: [] }),
    getRehydratedState: (state, options) => ({ ...router.getRehydratedState(state, options), history: [] }),
  };
}
