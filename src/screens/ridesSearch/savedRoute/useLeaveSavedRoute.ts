import type { TabRoutes } from '@/app/routes';
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

type SearchNavigation = NavigationProp<TabRoutes, 'RidesSearch'>;

/** Leaves the search on a saved route. If a link opened the app there, it becomes a search everywhere. */
export function useLeaveSavedRoute(): () => void {
  const navigation = useNavigation<SearchNavigation>();
  return () => {
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.replaceParams(undefined);
  };
}

/** Removes the saved route from the search tab when the user leaves the tab, so that it later searches everywhere. */
export function useLeaveSavedRouteWithTab(routeId: number | undefined): void {
  const navigation = useNavigation<SearchNavigation>();
  useEffect(() => {
    if (routeId === undefined) return undefined;
    return navigation.addListener('blur', () => {
      const { routes, index } = navigation.getState();
      // Keep the route if a screen has opened above the tabs, which also takes the focus from this tab.
      if (routes[index]?.name !== 'RidesSearch') navigation.replaceParams(undefined);
    });
  }, [navigation, routeId]);
}
