import type { NavigationAction, Router, StackNavigationState } from '@react-navigation/native';
import type { ConnectedStackRoutes } from '../routes';

type State = StackNavigationState<ConnectedStackRoutes>;
type StackRouter<Action extends NavigationAction> = Router<State, Action>;

/**
 * Makes `navigate` lead back to a screen that is already open, which then gets the new parameters, instead of opening a
 * second one; `replace` does so for the tabs, which are there only once.
 */
export function returnToOpenScreens<Action extends NavigationAction>(
  router: StackRouter<Action>,
): Partial<StackRouter<Action>> {
  return {
    getStateForAction(state, action, options) {
      if (!mayReturn(state, action)) return router.getStateForAction(state, action, options);
      const returning = { ...action, type: 'NAVIGATE', payload: { ...action.payload, pop: true } };
      return router.getStateForAction(state, returning, options);
    },
  };
}

function mayReturn({ routes }: State, { type, payload }: NavigationAction): boolean {
  if (type !== 'REPLACE') return type === 'NAVIGATE';
  const { name } = payload as { name: string };
  return name === 'ConnectedBottomTab' && routes.some((route) => route.name === name);
}
