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

/** Browsers measure the edges of the screen only after the first drawing; most have none. */
const BROWSER_WINDOW = {
  frame: { x: 0, y: 0, ...device.window },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/** The root of the app: what every screen relies on, outermost first. */
export function Application() {
  useFormI18nErrors();
  const [useDarkMode, setUseDarkMode] = useState(false);

  return (
    <>
      {/* The app has its own light and dark, whatever the phone's are. */}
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

/** Once the first screen stands, brings the schema library with its French messages, and the rest of the app with it. */
function useFormI18nErrors() {
  useEffect(
    () =>
      whenIdle(() => {
        // Whoever needs a part asks for it again, and tells the user when it cannot be had.
        loadLaterParts().catch(() => undefined);
      }),
    [],
  );
}
