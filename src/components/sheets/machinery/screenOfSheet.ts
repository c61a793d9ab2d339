import {
  NavigationContainerRefContext,
  NavigationRouteContext,
  type NavigationState,
  type PartialState,
  useIsFocused,
} from '@react-navigation/native';
import { use, useSyncExternalStore } from 'react';
import { useStack } from '../sheetContexts';

/** Whether another screen covers the sheet's own. The sheet must be hidden then, or it would cover that screen too. */
export function useIsSheetHidden(): boolean {
  const isScreenShown = useIsFocused();
  const { screenKey } = useStack();
  // A `SheetHost` inside the sheet's own screen is covered together with that screen, so its sheets can stay visible.
  return !isScreenShown && use(NavigationRouteContext)?.key !== screenKey;
}

/** Whether the sheet's screen is still open, even below other screens. */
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
