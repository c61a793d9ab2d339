import type { TabRoutes } from '@/app/routes';
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

type SearchNavigation = NavigationProp<TabRoutes, 'RidesSearch'>;

/** Goes back from the search on a saved route. A link may have begun there: the search everywhere is then what is left. */
export function useLeaveSavedRoute(): () => void {
  const navigation = useNavigation<SearchNavigation>();
  return () => {
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.replaceParams(undefined);
  };
}

/** Whoever returns to the search tab wants to search everywhere, not on the route that a link once led to. */
export function useLeaveSavedRouteWithTab(routeId: number | undefined): void {
  const navigation = useNavigation<SearchNavigation>();
  useEffect(() => {
    if (routeId === undefined) return undefined;
    return navigation.addListener('blur', () => {
      const { routes, index } = navigation.getState();
      // A screen over the tabs takes the focus as well.
      if (routes[index]?.name !== 'RidesSearch') navigation.replaceParams(undefined);
    });
  }, [navigation, routeId]);
}
