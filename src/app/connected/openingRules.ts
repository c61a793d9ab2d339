import type { OpeningRule } from '@/platform/stack/openingRules';
import { operatingSystem } from '@/platform/system';
import type { NavigationAction, StackNavigationState } from '@react-navigation/native';
import type { ConnectedStackRoutes, ModalRoutes } from '../routes';

type ScreenName = keyof ConnectedStackRoutes;
type Rule = OpeningRule<StackNavigationState<ConnectedStackRoutes>>;

/** Returns the rules that change how the signed-in stack opens screens, in the order in which they apply. */
export const getOpeningRules = (modals: readonly (keyof ModalRoutes)[]): Rule[] => [
  leaveModals(modals),
  openOverWizards,
  returnToTabs,
  returnToRide,
];

/** Returns the screen that an action opens. Only actions from links have a `path`. */
const getTarget = ({ payload }: NavigationAction) => (payload ?? {}) as { name?: ScreenName; path?: string };

/**
 * On iOS, a screen that opens over a modal one becomes modal too and covers the place where its own sheets render. A
 * link can open any screen at any time, so close the modal screens first.
 */
const leaveModals =
  (modals: readonly ScreenName[]): Rule =>
  (state, action, next) => {
    const { name } = getTarget(action);
    const opensScreen =
      ['NAVIGATE', 'PUSH'].includes(action.type) &&
      name !== undefined &&
      state.routeNames.includes(name) &&
      !modals.includes(name);
    if (operatingSystem !== 'ios' || !opensScreen) return next(state, action);

    const routes = state.routes.filter((route) => !modals.includes(route.name));
    return next({ ...state, routes, index: routes.length - 1 }, action);
  };

/** Wizards that lose what was typed when they close: links open other screens above them. */
const WIZARDS: ScreenName[] = ['BookRideStack', 'EditRideStack'];

/** Gives each booking and each edit a wizard of its own. */
export function getScreenId(name: ScreenName) {
  if (!WIZARDS.includes(name)) return undefined;
  return ({ params }: { params?: object }) => {
    const { rideId, offerId } = (params ?? {}) as Partial<ConnectedStackRoutes['BookRideStack']>;
    return [rideId, offerId].join(' ');
  };
}

/**
 * A link to a screen below a wizard opens a second one above the wizard. Returning to the first would close the wizard.
 */
const openOverWizards: Rule = (state, action, next) => {
  const { name, path } = getTarget(action);
  const wizard = state.routes.findLastIndex((route) => WIZARDS.includes(route.name));
  const isBelow = state.routes.findLastIndex((route) => route.name === name) < wizard;
  const opensOver = path !== undefined && name !== 'ConnectedBottomTab' && isBelow;
  return next(state, opensOver ? { ...action, type: 'PUSH' } : action);
};

/** Replacing a screen by the tabs returns to the existing tabs, if any, instead of opening a second set. */
const returnToTabs: Rule = (state, action, next) => {
  const { name } = getTarget(action);
  const isReturn =
    action.type === 'REPLACE' &&
    name === 'ConnectedBottomTab' &&
    state.routes.some((route) => route.name === name);
  return next(state, isReturn ? { ...action, type: 'NAVIGATE' } : action);
};

/** An open ride keeps `fromPublishRide` when its user returns from a conversation: going back still skips the wizard. */
const returnToRide: Rule = (state, action, next) =>
  next(
    state,
    getTarget(action).name === 'Ride' ? { ...action, payload: { ...action.payload, merge: true } } : action,
  );
