import { Box } from '@/components/primitives/Box';
import { FontFamily } from '@/components/theme/fonts';
import { waitingTime } from '@/platform/waiting-time';
import BoldFont from '@assets/fonts/Euclid-Circular-A-Bold.ttf';
import MediumFont from '@assets/fonts/Euclid-Circular-A-Medium.ttf';
import RegularFont from '@assets/fonts/Euclid-Circular-A-Regular.ttf';
import SemiBoldFont from '@assets/fonts/Euclid-Circular-A-SemiBold.ttf';
import { useFonts } from 'expo-font';
import { type ReactNode, useEffect, useState } from 'react';
import { CHECK_OPTIONS } from './checkOptions';
import { LogoAnimationOverlay } from './LogoAnimationOverlay';
import { UpdateRequired } from './UpdateRequired';
import { useIsExpoUpdateAvailable } from './useIsExpoUpdateAvailable';
import { useIsLocalVersionDeprecated } from './useIsLocalVersionDeprecated';

const FONT_FILES = {
  [FontFamily.Regular]: RegularFont,
  [FontFamily.Medium]: MediumFont,
  [FontFamily.SemiBold]: SemiBoldFont,
  [FontFamily.Bold]: BoldFont,
};

/** Fonts and checks get this long together; then the app opens without them. */
const LONGEST_WAIT = 10_000;

/** Holds the app back until its fonts are there and it is known to be up to date, then hands over from the splash screen. */
export function AnimatedAppLoader({ children }: { children: ReactNode }) {
  const [areFontsLoaded, fontsError] = useFonts(FONT_FILES);
  const deprecation = useIsLocalVersionDeprecated({ options: CHECK_OPTIONS });
  const update = useIsExpoUpdateAvailable(CHECK_OPTIONS);
  const hasWaitedLongEnough = useHasWaited(LONGEST_WAIT);
  const [hasContent, setHasContent] = useState(false);
  const [isOverlayGone, setIsOverlayGone] = useState(false);

  const areFontsSettled = areFontsLoaded || fontsError !== null;
  const isReady = areFontsSettled && !deprecation.isLoading && !update.isLoading;
  if (!isReady && !hasWaitedLongEnough) return null;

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

function useHasWaited(milliseconds: number): boolean {
  const [hasWaited, setHasWaited] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasWaited(true), waitingTime(milliseconds));
    return () => clearTimeout(timer);
  }, [milliseconds]);
  return hasWaited;
}
