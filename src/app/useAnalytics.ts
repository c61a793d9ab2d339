import { Analytics, AnalyticsEventType } from '@/core/analytics';
import { ErrorMonitoring } from '@/core/errorMonitoring';
import { log } from '@/core/log';
import { performanceAgent } from '@/platform/performance';
import { useCurrentUser } from '@/session/useCurrentUser';
import { useNavigationContainerRef } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { getUserProperties } from './getUserProperties';
import type { RootRoutes } from './routes';

/** Reports the user and each screen that opens. Pass the result to the navigation container. */
export function useAnalytics() {
  useUserReports();

  const navigationRef = useNavigationContainerRef<RootRoutes>();
  const lastScreen = useRef<string | undefined>(undefined);

  const reportScreen = () => {
    const screen: string | undefined = navigationRef.getCurrentRoute()?.name;
    // Wait for a screen: while a stack is being loaded, the current route is the stack itself.
    if (!screen || screen.endsWith('Stack')) return;
    const previousScreen = lastScreen.current;
    lastScreen.current = screen;
    if (screen === previousScreen) return;

    void Analytics.logEvent(AnalyticsEventType.ScreenView, { currentScreen: screen });
    performanceAgent.trackScreen(screen);
    log('useAnalytics', `New screen: ${screen}`);
    if (!previousScreen) return;
    ErrorMonitoring.breadcrumb({
      type: 'navigation',
      category: 'navigation',
      level: 'info',
      data: { from: previousScreen, to: screen },
    });
  };

  return { navigationRef, onReady: reportScreen, onStateChange: reportScreen };
}

function useUserReports(): void {
  const { currentUser, isSignedIn } = useCurrentUser();
  const userId = currentUser?.id;
  useEffect(() => {
    if (userId !== undefined) void Analytics.setUserId(userId);
  }, [userId]);

  useEffect(() => {
    if (isSignedIn) void Analytics.logEvent(AnalyticsEventType.Login);
    void Analytics.setUserProperties({ loginState: String(isSignedIn) });
  }, [isSignedIn]);

  // Convert the user's properties to a text, which the effect can compare, so that it reports only changes.
  const profile = JSON.stringify(getUserProperties(currentUser));
  useEffect(() => {
    const properties = JSON.parse(profile);
    void Analytics.setUserProperties(properties);
    ErrorMonitoring.setUser(properties);
  }, [profile]);
}
