import type { TabRoutes } from '@/app/routes';
import { type NavigationProp, useNavigation } from '@react-navigation/native';

/** Goes back from the search on a saved route. A link may have begun there: the search everywhere is then what is left. */
export function useLeaveSavedRoute(): () => void {
  const navigation = useNavigation<NavigationProp<TabRoutes, 'RidesSearch'>>();
  return () => {
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.setParams({ routeId: undefined });
  };
}
