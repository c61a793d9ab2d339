import type { StackNavigation, TabRoutes } from '@/app/routes';
import { useNavigation, type NavigatorScreenParams } from '@react-navigation/native';

/** How to open the tab: "replace" leaves no way back to the current screen. */
export type NavigationAction = 'navigate' | 'replace';

export function useGoToTab(navigationAction: NavigationAction = 'navigate') {
  const navigation = useNavigation<StackNavigation>();
  return (target: NavigatorScreenParams<TabRoutes>) => {
    if (navigationAction === 'replace') navigation.replace('ConnectedBottomTab', target);
    else navigation.navigate('ConnectedBottomTab', target);
  };
}
