import { operatingSystem } from '@/platform/system';
import type { NavigationAction, Router, StackNavigationState } from '@react-navigation/native';
import type { ConnectedStackRoutes, ModalRoutes } from '../routes';

type StackRouter<Action extends NavigationAction> = Router<
  StackNavigationState<ConnectedStackRoutes>,
  Action
>;

const OPENING_ACTIONS = ['NAVIGATE', 'PUSH'];

/**
 * On iOS whatever opens over a modal screen is modal too, and covers the place where its own sheets are drawn. A link
 * can open any screen at any time: the modal ones go first.
 */
export function leaveModals<Action extends NavigationAction>(
  router: StackRouter<Action>,
  modals: (keyof ModalRoutes)[],
): StackRouter<Action> {
  const isModal = (name: string) => modals.some((modal) => modal === name);
  return {
    ...router,
    getStateForAction(state, action, options) {
      const { name } = (action.payload ?? {}) as { name?: string };
      const isLeaving =
        operatingSystem === 'ios' &&
        OPENING_ACTIONS.includes(action.type) &&
        state.routeNames.some((known) => known === name && !isModal(known));
      if (!isLeaving) return router.getStateForAction(state, action, options);
      const routes = state.routes.filter((route) => !isModal(route.name));
      return router.getStateForAction({ ...state, routes, index: routes.length - 1 }, action, options);
    },
  };
}
