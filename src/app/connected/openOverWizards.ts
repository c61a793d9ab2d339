import type { NavigationAction, Router, StackNavigationState } from '@react-navigation/native';
import type { ConnectedStackRoutes } from '../routes';

type StackRouter<Action extends NavigationAction> = Router<
  StackNavigationState<ConnectedStackRoutes>,
  Action
>;

/** Hold the only copy of what was typed in them. */
const WIZARDS: (keyof ConnectedStackRoutes)[] = ['BookRideStack', 'EditRideStack'];

/** Each booking and each edit has a wizard of its own. */
export function getScreenId(name: keyof ConnectedStackRoutes) {
  if (!WIZARDS.includes(name)) return undefined;
  return ({ params }: { params?: object }) => {
    const { rideId, offerId } = (params ?? {}) as Partial<ConnectedStackRoutes['BookRideStack']>;
    return [rideId, offerId].join(' ');
  };
}

/** A link can come at any time. It does not return to a screen below a wizard, but opens another one over it. */
export function openOverWizards<Action extends NavigationAction>(
  router: StackRouter<Action>,
): StackRouter<Action> {
  return {
    ...router,
    getStateForAction(state, action, options) {
      // Only links come with their path.
      const { name, path } = (action.payload ?? {}) as { name?: string; path?: string };
      const wizard = state.routes.findLastIndex((route) => WIZARDS.includes(route.name));
      const isBelow = state.routes.findLastIndex((route) => route.name === name) < wizard;
      const opensOver = path !== undefined && name !== 'ConnectedBottomTab' && isBelow;
      return router.getStateForAction(state, opensOver ? { ...action, type: 'PUSH' } : action, options);
    },
  };
}
