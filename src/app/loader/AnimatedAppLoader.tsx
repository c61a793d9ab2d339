import { coverApp } from '@/components/page/useIsIdle';
import { Box } from '@/components/primitives/Box';
import { type ComponentProps, type ReactNode, useEffect, useState } from 'react';
import { CHECK_OPTIONS } from './checkOptions';
import { LogoAnimationOverlay } from './LogoAnimationOverlay';
import { UpdateRequired } from './UpdateRequired';
import { useAppFonts } from './useAppFonts';
import { useIsExpoUpdateAvailable } from './useIsExpoUpdateAvailable';
import { useIsLocalVersionDeprecated, wasLocalVersionDeprecated } from './useIsLocalVersionDeprecated';

/**
 * The longest time to wait for fonts and checks, in milliseconds. After that, the app opens without them. Keep it
 * short: on a slow network, `expo-updates` has already waited for 10 seconds.
 */
const LONGEST_WAIT = 3000;

type Content = 'app' | ComponentProps<typeof UpdateRequired>['kind'];

/**
 * Renders the app once its fonts are loaded and its version is up to date. Until then, the splash screen stays visible.
 */
export function AnimatedAppLoader({ children }: { children: ReactNode }) {
  const fonts = useAppFonts(CHECK_OPTIONS);
  const deprecation = useIsLocalVersionDeprecated({ options: CHECK_OPTIONS });
  const update = useIsExpoUpdateAvailable(CHECK_OPTIONS);
  const [isTimeUp, setIsTimeUp] = useState(false);
  const [content, setContent] = useState<Content>();
  const [hasContent, setHasContent] = useState(false);
  const [isOverlayGone, setIsOverlayGone] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsTimeUp(true), LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => (isOverlayGone ? undefined : coverApp()), [isOverlayGone]);

  // Decide only once: a late answer must not close the app while it is in use.
  if (!content && (isTimeUp || !(fonts.isLoading || deprecation.isLoading || update.isLoading))) {
    const isDeprecated = deprecation.isLoading ? wasLocalVersionDeprecated() : deprecation.data;
    setContent(isDeprecated ? 'store' : update.data ? 'expo' : 'app');
  }
  if (!content) return null;

  return (
    <>
      <Box flex={1} onLayout={() => setHasContent(true)}>
        {content === 'app' ? children : <UpdateRequired kind={content} />}
      </Box>
      {hasContent && !isOverlayGone && <LogoAnimationOverlay onGone={() => setIsOverlayGone(true)} />}
    </>
  );
}
