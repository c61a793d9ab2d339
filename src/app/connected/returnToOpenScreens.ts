import type { NavigationAction, Router, StackNavigationState } from '@react-navigation/native';
import type { ConnectedStackRoutes } from '../routes';

type State = StackNavigationState<ConnectedStackRoutes>;
type StackRouter<Action extends NavigationAction> = Router<State, Action>;

const TABS: keyof ConnectedStackRoutes = 'ConnectedBottomTab';

/**
 * Makes `navigate` lead back to a screen that is already open, which then gets the new parameters, instead of opening a
 * second one; `replace` does so for the tabs, which are there only once. A tab that the user does not have leads
 * nowhere: the screen stays.
 */
export function returnToOpenScreens<Action extends NavigationAction>(
  router: StackRouter<Action>,
): Partial<StackRouter<Action>> {
  return {
    getStateForAction(state, action, options) {
      const target = getTarget(state, action);
      if (!target) return router.getStateForAction(state, action, options);
      if (target.name === TABS && !hasTab(state, target.params)) return null;
      const returning = { ...action, type: 'NAVIGATE', payload: { ...target, pop: true } };
      return router.getStateForAction(state, returning, options);
    },
  };
}

interface Target {
  name: string;
  params?: { screen?: string };
}

/** Where an action leads that may return to an open screen. */
function getTarget({ routes }: State, { type, payload }: NavigationAction): Target | undefined {
  const target = payload as Target;
  if (type === 'NAVIGATE') return target;
  const leadsToOpenTabs =
    type === 'REPLACE' && target.name === TABS && routes.some(({ name }) => name === TABS);
  return leadsToOpenTabs ? target : undefined;
}

function hasTab({ routes }: State, { screen }: Target['params'] = {}): boolean {
  const tabs = routes.find(({ name }) => name === TABS)?.state?.routeNames;
  return !screen || !tabs || tabs.includes(screen);
}
