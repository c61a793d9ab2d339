/*
 * Shows a back button over the map while a single ride is focused, fading and growing it into
 * place. The focus comes from the store, and a timer delays the button by the time the criteria
 * panel takes to leave. Pressing it clears the focus in the store, which hides the button again.
 */
import { Box } from '@/components/primitives/Box';
import { Fade } from '@/components/primitives/Fade';
import { useTheme } from '@/components/theme/useTheme';
import { withTransitions } from '@/platform/transitions';
import { MapGoBackButton } from '@/screens/places/MapGoBackButton';
import { useEffect, useState } from 'react';
import { useRidesSearchStore } from '../store/useRidesSearchStore';
import { RIDES_SEARCH_HEADER_TRANSITIONS_DURATION } from './transitions';
import { useHeaderTop } from './useHeaderTop';

const GrowingBox = withTransitions(Box);

const DURATION = 250;
const GROWTH = { transitionProperty: 'transform', transitionDuration: `${DURATION}ms` } as const;
const HIDDEN_SCALE = 0.5;

/** Ends the focus on a ride, once the criteria have made room for it. A ride of a group has its sheet to close. */
export function BlurRideButton() {
  const { spacing } = useTheme();
  const top = useHeaderTop();
  const { focusedRideInfos, blurFocusedRide } = useRidesSearchStore((state) => ({
    focusedRideInfos: state.focusedRideInfos,
    blurFocusedRide: state.blurFocusedRide,
  }));
  const isWanted = focusedRideInfos !== null && !focusedRideInfos.isInCluster;
  const [isShown, setIsShown] = useState(false);
  // Setting state during rendering makes React render again before anything is displayed, so the
  // button starts to hide at once. The check on isShown prevents an endless loop.
  if (isShown && !isWanted) setIsShown(false);

  // The cleanup cancels the wait if the focus ends early, so the button can't appear without a
  // ride. Another ride starts the wait again.
  useEffect(() => {
    if (!isWanted) return undefined;
    const timer = setTimeout(() => setIsShown(true), RIDES_SEARCH_HEADER_TRANSITIONS_DURATION);
    return () => clearTimeout(timer);
  }, [isWanted, focusedRideInfos]);

  return (
    <Fade isShown={isShown} duration={DURATION} position="absolute" top={top} left={spacing.m} zIndex="front">
      <GrowingBox style={[GROWTH, { transform: [{ scale: isShown ? 1 : HIDDEN_SCALE }] }]}>
        <MapGoBackButton onPress={blurFocusedRide} />
      </GrowingBox>
    </Fade>
  );
}
