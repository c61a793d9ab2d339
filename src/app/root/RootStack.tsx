import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { useToast } from '@/components/toast/useToast';
import { createLaterComponent } from '@/core/loadLaterParts';
import { Layer } from '@/platform/layers';
import { useHasNetworkAccess } from '@/platform/network';
import { AuthenticationStack } from '@/screens/authentication/AuthenticationStack';
import { usePushNotificationsRemoval } from '@/session/pushNotifications';
import { showSessionNoticesWith } from '@/session/sessionNotices';
import { useConfigureApi } from '@/session/useConfigureApi';
import { useCurrentUser } from '@/session/useCurrentUser';
import { useNotificationBadge } from '@/session/useNotificationBadge';
import { Suspense, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import type { RootRoutes } from '../routes';
import { TransitionEndListener } from '../transitionEnd';
import { Cover, MaintenanceScreen, NoNetworkAccessScreen } from './Cover';
import { useConfigureQueries } from './useConfigureQueries';
import { useIsApiDown } from './useIsApiDown';

const { Navigator, Screen } = createStackNavigator<RootRoutes>();

const SCREENS = { ConnectedStack, AuthenticationStack };

/**
 * Starts everything that runs as long as the app. Renders the app's screens, and covers them while they cannot be used.
 */
export function RootStack() {
  useConfigureApi();
  useConfigureQueries();
  useNotificationBadge();
  const { showToast } = useToast();
  useEffect(() => showSessionNoticesWith(showToast), [showToast]);

  const { currentUser, isSignedIn } = useCurrentUser();
  const isConnected = useHasNetworkAccess();
  const server = useIsApiDown({ isOffline: !isConnected });
  const isApiDown = server.data ?? false;
  // After a return to the app, some phones keep saying that they are offline although they are not. Cover the app only if
  // the server cannot be reached either.
  const hasNetworkAccess = isConnected || !server.isError;
  usePushNotificationsRemoval(hasNetworkAccess);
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

const LoadedConnectedStack = createLaterComponent('ConnectedStack');

/** The signed-in screens are most of the app's code. Browsers load them while the user signs in. */
function ConnectedStack() {
  return (
    <TransitionEndListener>
      <Suspense fallback={null}>
        <LoadedConnectedStack />
      </Suspense>
    </TransitionEndListener>
  );
}

const LoadedSessionWatchers = createLaterComponent('SessionWatchers');

/** The watchers load together with the signed-in screens, because visitors do not need them. */
function SessionWatchers() {
  return (
    <Suspense fallback={null}>
      <LoadedSessionWatchers />
    </Suspense>
  );
}

interface RootSituation {
  isSignedIn: boolean;
  hasFinishedRegister: boolean;
  hasVerifiedPhone: boolean;
}

/** Returns the one screen that the root stack has at a time. */
function getRootStackScreens(situation: RootSituation): [keyof RootRoutes] {
  const { isSignedIn, hasFinishedRegister, hasVerifiedPhone } = situation;
  const canUseApp = isSignedIn && hasFinishedRegister && hasVerifiedPhone;
  return [canUseApp ? 'ConnectedStack' : 'AuthenticationStack'];
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
