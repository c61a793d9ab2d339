import { coverApp } from '@/components/page/useIsIdle';
import { Box } from '@/components/primitives/Box';
import { type ComponentProps, type ReactNode, useEffect, useState } from 'react';
import { CHECK_OPTIONS } from './checkOptions';
import { LogoAnimationOverlay } from './LogoAnimationOverlay';
import { UpdateRequired } from './UpdateRequired';
import { useAppFonts } from './useAppFonts';
import { useIsExpoUpdateAvailable } from './useIsExpoUpdateAvailable';
import { useIsLocalVersionDeprecated, wasLocalVersionDeprecated } from './useIsLocalVersionDeprecated';

/** Fonts and checks get this long together; then the app opens without them. */
const LONGEST_WAIT = 10_000;

type Content = 'app' | ComponentProps<typeof UpdateRequired>['kind'];

/** Holds the app back until its fonts are there and it is known to be up to date, then takes over from the splash screen. */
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

  // Decided once: a late answer must not take the app from under the hands of its user.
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
