import type { NavigationAction, Router, StackNavigationState } from '@react-navigation/native';
import type { ConnectedStackRoutes } from '../routes';

type StackRouter<Action extends NavigationAction> = Router<
  StackNavigationState<ConnectedStackRoutes>,
  Action
>;

/** The tabs are there only once: whoever replaces a screen by them returns to those that lie beneath. */
export function returnToTabs<Action extends NavigationAction>(
  router: StackRouter<Action>,
): Partial<StackRouter<Action>> {
  return {
    getStateForAction(state, action, options) {
      const { name } = (action.payload ?? {}) as { name?: string };
      const isReturn =
        action.type === 'REPLACE' &&
        name === 'ConnectedBottomTab' &&
        state.routes.some((route) => route.name === name);
      return router.getStateForAction(state, isReturn ? { ...action, type: 'NAVIGATE' } : action, options);
    },
  };
}
