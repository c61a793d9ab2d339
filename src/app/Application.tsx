import { ThemeProvider } from '@/components/theme/ThemeProvider';
import { getTheme } from '@/components/theme/theme';
import { Toast } from '@/components/toast/Toast';
import { useFormI18nErrors } from '@/i18n/useFormI18nErrors';
import { KeyboardProvider } from '@/platform/keyboard';
import { queryClient } from '@/queries/queryClient';
import { QueryClientProvider } from '@tanstack/react-query';
import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ApplicationContext } from './ApplicationContext';
import { AnimatedAppLoader } from './loader/AnimatedAppLoader';
import { Navigation } from './Navigation';

/** The root of the app: what every screen relies on, outermost first. */
export function Application() {
  useFormI18nErrors();
  const [useDarkMode, setUseDarkMode] = useState(false);

  return (
    <>
      <StatusBar style="auto" />
      <SafeAreaProvider>
        <QueryClientProvider client={queryClient}>
          <ThemeProvider theme={getTheme(useDarkMode)}>
            <AnimatedAppLoader>
              <ApplicationContext value={{ useDarkMode, setUseDarkMode }}>
                <KeyboardProvider>
                  <Toast>
                    <Navigation />
                  </Toast>
                </KeyboardProvider>
              </ApplicationContext>
            </AnimatedAppLoader>
          </ThemeProvider>
        </QueryClientProvider>
      </SafeAreaProvider>
    </>
  );
}
