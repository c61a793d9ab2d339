import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';

type StackRouter<Action extends NavigationAction> = Router<StackNavigationState<ParamListBase>, Action>;

/**
 * Makes `navigate` lead back to a screen that is already open, which then gets the new parameters, instead of opening a
 * second one. Whoever wants a second one pushes it.
 */
export function returnToOpenScreens<Action extends NavigationAction>(
  router: StackRouter<Action>,
): Partial<StackRouter<Action>> {
  return {
    getStateForAction(state, action, options) {
      const returning =
        action.type === 'NAVIGATE' ? { ...action, payload: { ...action.payload, pop: true } } : action;
      return router.getStateForAction(state, returning, options);
    },
  };
}
