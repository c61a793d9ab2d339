import { useTheme } from '@/components/theme/useTheme';
import { performanceAgent } from '@/platform/performance';
import { DarkTheme, DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { use } from 'react';
import { ApplicationContext } from './ApplicationContext';
import { RootStack } from './root/RootStack';

/** The navigation container; everything that the user sees hangs below it. */
export function Navigation() {
  const { colors } = useTheme();
  const { useDarkMode } = use(ApplicationContext);
  const baseTheme = useDarkMode ? DarkTheme : DefaultTheme;

  return (
    <NavigationContainer
      theme={{ ...baseTheme, colors: { ...baseTheme.colors, background: colors.background } }}
      documentTitle={{ formatter: () => 'Velmaro' }}
      onStateChange={(state) => state && performanceAgent.trackNavigation(state)}
    >
      <RootStack />
    </NavigationContainer>
  );
}
