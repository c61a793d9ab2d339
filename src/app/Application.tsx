import { getTheme } from '@/components/theme/theme';
import { ThemeProvider } from '@/components/theme/ThemeProvider';
import { Toast } from '@/components/toast/Toast';
import { loadLaterParts } from '@/core/loadLaterParts';
import { device } from '@/platform/device';
import { whenIdle } from '@/platform/idle';
import { KeyboardProvider } from '@/platform/keyboard';
import { queryClient } from '@/queries/queryClient';
import { QueryClientProvider } from '@tanstack/react-query';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { AnimatedAppLoader } from './loader/AnimatedAppLoader';
import { ApplicationContext, Navigation } from './Navigation';

/**
 * Browsers measure the safe area only after the first frame. Until then, assume that the window has none, as is usual.
 */
const BROWSER_WINDOW = {
  frame: { x: 0, y: 0, ...device.window },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/** The root component, with the providers that every screen needs. */
export function Application() {
  useFormI18nErrors();
  const [useDarkMode, setUseDarkMode] = useState(false);

  return (
    <>
      {/* Match the status bar to the app's own dark mode, which does not depend on the phone's. */}
      <StatusBar style={useDarkMode ? 'light' : 'dark'} />
      <SafeAreaProvider initialMetrics={initialWindowMetrics ?? BROWSER_WINDOW}>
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

/**
 * After the first screen has rendered, loads the other parts of the app, among them the French messages of form errors.
 */
function useFormI18nErrors() {
  useEffect(
    () =>
      whenIdle(() => {
        // Ignore a failure: a component that needs one of the parts loads it again and shows the error.
        loadLaterParts().catch(() => undefined);
      }),
    [],
  );
}
