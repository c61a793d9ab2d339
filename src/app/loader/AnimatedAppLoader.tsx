import { Box } from '@/components/primitives/Box';
import { waitingTime } from '@/platform/waiting-time';
import { type ReactNode, useEffect, useState } from 'react';
import { CHECK_OPTIONS } from './checkOptions';
import { LogoAnimationOverlay } from './LogoAnimationOverlay';
import { UpdateRequired } from './UpdateRequired';
import { useAppFonts } from './useAppFonts';
import { useIsExpoUpdateAvailable } from './useIsExpoUpdateAvailable';
import { useIsLocalVersionDeprecated } from './useIsLocalVersionDeprecated';

/** Fonts and checks get this long together; then the app opens without them. */
const LONGEST_WAIT = 10_000;

/** Holds the app back until its fonts are there and it is known to be up to date, then takes over from the splash screen. */
export function AnimatedAppLoader({ children }: { children: ReactNode }) {
  const fonts = useAppFonts(CHECK_OPTIONS);
  const deprecation = useIsLocalVersionDeprecated({ options: CHECK_OPTIONS });
  const update = useIsExpoUpdateAvailable(CHECK_OPTIONS);
  const [isOpen, setIsOpen] = useState(false);
  const [hasContent, setHasContent] = useState(false);
  const [isOverlayGone, setIsOverlayGone] = useState(false);

  // Once open the app stays open, also when signing out empties the cache of these answers.
  if (!isOpen && !fonts.isLoading && !deprecation.isLoading && !update.isLoading) setIsOpen(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsOpen(true), waitingTime(LONGEST_WAIT));
    return () => clearTimeout(timer);
  }, []);

  if (!isOpen) return null;

  return (
    <>
      <Box flex={1} onLayout={() => setHasContent(true)}>
        {deprecation.data ? (
          <UpdateRequired kind="store" />
        ) : update.data ? (
          <UpdateRequired kind="expo" />
        ) : (
          children
        )}
      </Box>
      {hasContent && !isOverlayGone && <LogoAnimationOverlay onGone={() => setIsOverlayGone(true)} />}
    </>
  );
}
