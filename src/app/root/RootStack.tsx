import { useToast } from '@/components/toast/useToast';
import { Layer } from '@/platform/layers';
import { useHasNetworkAccess } from '@/platform/network';
import { createStackNavigator } from '@/platform/stack';
import { AuthenticationStack } from '@/screens/authentication/AuthenticationStack';
import { showSessionNoticesWith } from '@/session/sessionNotices';
import { useConfigureApi } from '@/session/useConfigureApi';
import { useCurrentUser } from '@/session/useCurrentUser';
import { useNotificationBadge } from '@/session/useNotificationBadge';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import type { RootRoutes } from '../routes';
import { Cover } from './Cover';
import { getRootStackScreens } from './getRootStackScreens';
import { ConnectedStack } from './LazyConnectedStack';
import { SessionWatchers } from './LazySessionWatchers';
import { MaintenanceScreen } from './MaintenanceScreen';
import { NoNetworkAccessScreen } from './NoNetworkAccessScreen';
import { useConfigureQueries } from './useConfigureQueries';
import { useIsApiDown } from './useIsApiDown';

const { Navigator, Screen } = createStackNavigator<RootRoutes>();

const SCREENS = { ConnectedStack, AuthenticationStack };

/** Installs what must live as long as the app, then shows its screens, covered while they cannot be used. */
export function RootStack() {
  useConfigureApi();
  useConfigureQueries();
  useNotificationBadge();
  const { showToast } = useToast();
  useEffect(() => showSessionNoticesWith(showToast), [showToast]);

  const { currentUser, isSignedIn } = useCurrentUser();
  const hasNetworkAccess = useHasNetworkAccess();
  const isApiDown = useIsApiDown().data ?? false;
  const isUsable = hasNetworkAccess && !isApiDown;
  const screens = getRootStackScreens({
    isSignedIn,
    hasFinishedRegister: currentUser?.sign_up_finished ?? false,
    hasVerifiedPhone: currentUser?.phone_verified ?? false,
  });

  return (
    <>
      {isSignedIn && <SessionWatchers />}
      <Layer isCovered={!isUsable} style={styles.fill}>
        <Navigator>
          {screens.map((name) => (
            <Screen key={name} name={name} component={SCREENS[name]} />
          ))}
        </Navigator>
      </Layer>
      {!isUsable && <Cover>{hasNetworkAccess ? <MaintenanceScreen /> : <NoNetworkAccessScreen />}</Cover>}
    </>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
