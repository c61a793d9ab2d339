import type { NavigationAction, NavigationState, PartialState, Router } from '@react-navigation/native';
import { areScreensHeld } from './hold';

type Outcome<State extends NavigationState> = State | PartialState<State> | null;
type Next<State extends NavigationState> = (state: State, action: NavigationAction) => Outcome<State>;

/**
 * Changes what a navigation action does to the open screens. `next` runs the following rule, or the navigation library
 * after the last rule. A rule can pass another action or another state to `next`.
 */
export type OpeningRule<State extends NavigationState> = (
  state: State,
  action: NavigationAction,
  next: Next<State>,
) => Outcome<State>;

/** Adds rules to the router of a navigator, by its property `UNSTABLE_router`. The rules apply in their order. */
export const withRules =
  <State extends NavigationState>(...rules: OpeningRule<State>[]) =>
  <Action extends NavigationAction>(router: Router<State, Action>): Router<State, Action> => ({
    ...router,
    getStateForAction: (openState, openAction, options) => {
      const apply = (index: number, state: State, action: NavigationAction): Outcome<State> => {
        const rule = rules[index];
        if (!rule) return router.getStateForAction(state, action as Action, options);
        return rule(state, action, (...changed) => apply(index + 1, ...changed));
      };
      return apply(0, openState, openAction);
    },
  });

/**
 * The actions that follow a press, a swipe or a link. `REPLACE` is not among them: only the app itself uses it. A swipe
 * has already closed the screen when its action arrives, so held screens also disable the gesture.
 */
const USER_ACTIONS = ['NAVIGATE', 'PUSH', 'GO_BACK', 'POP_TO', 'POP_TO_TOP', 'JUMP_TO'];

/** The user cannot leave the visible screens while `holdScreensDuring` runs. */
export function stayWhileHeld<State extends NavigationState>(
  state: State,
  action: NavigationAction,
  next: Next<State>,
): Outcome<State> {
  return areScreensHeld() && USER_ACTIONS.includes(action.type) ? state : next(state, action);
}

/** `navigate` returns to a screen that is already open and gives it the new parameters; `push` opens a second one. */
export function returnToOpenScreens<State extends NavigationState>(
  state: State,
  action: NavigationAction,
  next: Next<State>,
): Outcome<State> {
  if (action.type !== 'NAVIGATE') return next(state, action);
  return next(state, { ...action, payload: { ...action.payload, pop: true } });
}
