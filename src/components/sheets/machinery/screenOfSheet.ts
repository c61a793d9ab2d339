import {
  NavigationContainerRefContext,
  NavigationRouteContext,
  type NavigationState,
  type PartialState,
  useIsFocused,
} from '@react-navigation/native';
import { use, useSyncExternalStore } from 'react';
import { useStack } from '../sheetContexts';

/** Whether another screen lies over the sheet's own, and the sheet would lie over that one. */
export function useIsSheetHidden(): boolean {
  const isScreenShown = useIsFocused();
  const { screenKey } = useStack();
  // A host within the screen goes with it.
  return !isScreenShown && use(NavigationRouteContext)?.key !== screenKey;
}

/** Whether the sheet's screen is open, in front or beneath others. */
export function useIsScreenThere(): boolean {
  const navigation = use(NavigationContainerRefContext);
  const key = use(NavigationRouteContext)?.key;
  return useSyncExternalStore(
    (listener) => navigation?.addListener('state', listener) ?? (() => {}),
    () => key !== undefined && hasRoute(navigation?.getRootState(), key),
  );
}

function hasRoute(state: NavigationState | PartialState<NavigationState> | undefined, key: string): boolean {
  return state?.routes.some((route) => route.key === key || hasRoute(route.state, key)) ?? false;
}
