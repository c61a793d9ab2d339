import type { RoutesStackRoutes, NavigationWithin } from '@/app/routes';
import type { Route } from '@/api/records/route';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { Box } from '@/components/primitives/Box';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useTheme } from '@/components/theme/useTheme';
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { RoutesItemHandle } from '../actions/RoutesItemHandle';
import { RoutesItem } from './RoutesItem';

/** The card of a saved route for its owner. A press opens the rides of an active route, or else the actions. */
export function OwnRoutesItem({ route }: { route: Route }) {
  const { spacing } = useTheme();
  const navigation = useNavigation<NavigationWithin<RoutesStackRoutes>>();
  const actions = useRef<BottomModalHandle>(null);
  const openRoute = () => {
    if (route.state === 'active') navigation.navigate('RouteRidesSearch', { routeId: route.id });
    else actions.current?.present();
  };

  return (
    <Box marginHorizontal="m" marginBottom="m">
      {route.state === 'deleted' ? (
        <RoutesItem isPrivate route={route} />
      ) : (
        <>
          <PressableHighlight borderRadius="s" onPress={openRoute}>
            <RoutesItem isPrivate route={route} />
          </PressableHighlight>
          <Box position="absolute" top={spacing.m} right={0}>
            <RoutesItemHandle route={route} routesItemHandleModalRef={actions} />
          </Box>
        </>
      )}
    </Box>
  );
}
