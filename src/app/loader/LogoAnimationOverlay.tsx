import { getFade, TransitionBox } from '@/components/primitives/TransitionBox';
import { ErrorMonitoring } from '@/core/errorMonitoring';
import { VectorAnimation } from '@/platform/animation';
import { hideSplashScreen } from '@/platform/splash-screen';
import { waitingTime } from '@/platform/waiting-time';
import logoAnimation from '@assets/logo-animation.json';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

const ANIMATION_DURATION = 2000;
const TIME_BEFORE_FADE = 1000;
const LOTTIE_ANIMATION_CONTAINER_OPACITY_DURATION = 500;

type Phase = 'waiting' | 'playing' | 'fading';

/** Plays the logo over the first screen in place of the splash screen, then fades out. */
export function LogoAnimationOverlay({ onGone }: { onGone: () => void }) {
  const [phase, setPhase] = useState<Phase>('waiting');
  const fadeDuration = waitingTime(LOTTIE_ANIMATION_CONTAINER_OPACITY_DURATION);

  useEffect(() => {
    if (phase === 'waiting') return;
    const isPlaying = phase === 'playing';
    const timer = setTimeout(
      isPlaying ? () => setPhase('fading') : onGone,
      isPlaying ? waitingTime(TIME_BEFORE_FADE) : fadeDuration,
    );
    return () => clearTimeout(timer);
  }, [phase, fadeDuration, onGone]);

  const takeOver = async () => {
    // Where the app cannot hide the splash screen, it disappears by itself: start the animation all the same.
    await hideSplashScreen().catch(ErrorMonitoring.exception);
    setPhase('playing');
  };

  return (
    <TransitionBox
      aria-hidden
      testID="logo-animation"
      pointerEvents={phase === 'fading' ? 'none' : 'auto'}
      backgroundColor="white"
      style={[StyleSheet.absoluteFill, getFade(phase === 'fading' ? 0 : 1, fadeDuration)]}
    >
      <VectorAnimation source={logoAnimation} duration={ANIMATION_DURATION} onReady={takeOver} />
    </TransitionBox>
  );
}
