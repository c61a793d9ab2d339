import { useIsTablet } from '@/components/theme/useIsTablet';
import { useTheme } from '@/components/theme/useTheme';
import { useCurrentUserRoles } from '@/session/userRelation';
import { DarkTheme, DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { createContext, use } from 'react';
import { getLinking } from './links/getLinking';
import { RootStack } from './root/RootStack';
import { useAnalytics } from './useAnalytics';

interface ApplicationContextValue {
  useDarkMode: boolean;
  setUseDarkMode(useDarkMode: boolean): void;
}

export const ApplicationContext = createContext<Partial<ApplicationContextValue>>({});

/** The navigation container, with all screens of the app. */
export function Navigation() {
  const { colors } = useTheme();
  const { useDarkMode } = use(ApplicationContext);
  const baseTheme = useDarkMode ? DarkTheme : DefaultTheme;
  const isTablet = useIsTablet();
  const roles = useCurrentUserRoles();
  const { navigationRef, onReady, onStateChange } = useAnalytics();

  return (
    <NavigationContainer
      ref={navigationRef}
      linking={getLinking({ isTablet, ...roles })}
      theme={{ ...baseTheme, colors: { ...baseTheme.colors, background: colors.background } }}
      documentTitle={{ formatter: () => 'Velmaro' }}
      onReady={onReady}
      onStateChange={onStateChange}
    >
      <RootStack />
    </NavigationContainer>
  );
}
