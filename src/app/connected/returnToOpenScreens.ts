import type { CommonActions, NavigationAction, Router, StackNavigationState } from '@react-navigation/native';
import type { ConnectedStackRoutes } from '../routes';

type State = StackNavigationState<ConnectedStackRoutes>;
type StackRouter<Action extends NavigationAction> = Router<State, Action>;
type NavigateAction = Extract<CommonActions.Action, { type: 'NAVIGATE' }>;

/**
 * Makes `navigate` lead back to a screen that is already open, which then gets the new parameters, instead of opening a
 * second one. A tab that the user does not have leads nowhere: the screen stays.
 */
export function returnToOpenScreens<Action extends NavigationAction>(
  router: StackRouter<Action>,
): Partial<StackRouter<Action>> {
  return {
    getStateForAction(state, action, options) {
      if (!isNavigate(action)) return router.getStateForAction(state, action, options);
      if (leadsToMissingTab(state, action)) return null;
      const returning = { ...action, payload: { ...action.payload, pop: true } };
      return router.getStateForAction(state, returning, options);
    },
  };
}

function isNavigate<Action extends NavigationAction>(action: Action): action is Action & NavigateAction {
  return action.type === 'NAVIGATE';
}

function leadsToMissingTab({ routes }: State, { payload }: NavigateAction): boolean {
  if (payload.name !== 'ConnectedBottomTab') return false;
  const tabs = routes.find(({ name }) => name === payload.name)?.state?.routeNames;
  const tab = (payload.params as { screen?: string } | undefined)?.screen;
  return Boolean(tab && tabs && !tabs.includes(tab));
}
